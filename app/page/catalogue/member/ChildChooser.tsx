/*
 * Fetches the user's children and walks them through up to three dialogs until one child's id can
 * be handed to onAsk. The open method loads the list and shows either the chooser or, when the
 * list is empty, the invitation to add a child. A tap on a row stores an id in choosedChild, and
 * confirming looks that id up in childList. A child whose record is not intact leads to a further
 * dialog and from there to the child's page, so onAsk hears of intact children only.
 */
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { AlertTip } from './AlertTip';
import type { QaChild } from './records';

/**
 * Adding goes to the same page as editing; the empty child and the addChild flag tell the two
 * apart.
 */
const ADD = { child: {}, addChild: true };

/** Asks which of the user's children a question is about, of whom enough must be known. */
export class ChildChooser extends Area<{ onAsk: (childID: QaChild['id']) => void }> {
  private chooser = createRef<AlertTip>();
  private addTip = createRef<AlertTip>();
  private completeTip = createRef<AlertTip>();
  /**
   * Replaced as a whole by each successful load, so the chosen child is kept by id and not as an
   * object of an older list.
   */
  private childList: QaChild[] = [];
  private choosedChild?: QaChild['id'];

  /**
   * Loads anew at each call, so edits made on the child's page show up the next time the dialog
   * opens.
   */
  async open(): Promise<void> {
    const path = '/column/v1/qaUserChildren?methodGet=get';
    const { result, data } = await this.query<{ list?: QaChild[] }>(path);
    // A failed query shows no dialog here, and an answer that comes after the user has left is
    // dropped.
    if (result.error !== 0 || this.hasLeft) return;
    this.childList = data?.list ?? [];
    // Redraws with the new list before either dialog is shown.
    this._refresh();
    const dialog = this.childList.length ? this.chooser : this.addTip;
    dialog.current?.show();
  }

  /** As the service told it last: the user may have edited the child meanwhile. */
  private get chosen() {
    // Undefined when nothing is chosen, and also when the chosen id is missing from the list
    // loaded last.
    return this.childList.find(({ id }) => id === this.choosedChild);
  }

  private handleChoose = ({ id }: QaChild) => {
    this.choosedChild = id;
    // The rows are drawn through the dialog's customMsg, so the dialog is what gets refreshed to
    // move the check mark.
    this.chooser.current?._refresh();
  };

  private naviChild = (child: QaChild) => {
    // The chooser is closed first, so it doesn't stand open over the child's page or on the way
    // back.
    this.chooser.current?.hide();
    this.naviTo('PersonalChildInfo', { child });
  };

  private ask = () => {
    const child = this.chosen;
    if (!child) {
      // The chooser stays open here, so the user can pick a child and confirm again.
      this.showMsg('请先选择您要提问的孩子信息', 3);
      return;
    }
    this.chooser.current?.hide();
    // The choice is kept on this path because complete still needs it to find the child.
    if (!child.intact) {
      this.completeTip.current?.show();
      return;
    }
    // Cleared once the question goes ahead, so the next opening starts with no row checked.
    this.choosedChild = undefined;
    this.props.onAsk(child.id);
  };

  private complete = () => {
    // Must be read before the next line clears the id, since the getter searches by that id.
    const child = this.chosen;
    this.choosedChild = undefined;
    if (child) this.naviChild(child);
  };

  private add = () => this.naviTo('PersonalChildInfo', ADD);

  override renderArea() {
    return (
      <>
        <AlertTip
          ref={this.chooser}
          parent={this}
          title="选择孩子"
          customMsg={this.renderChooseAlertContent}
          cancleText="添加孩子"
          confirmText="去提问"
          isKeptOpen
          onCancle={this.add}
          onConfirm={this.ask}
        />
        <AlertTip
          ref={this.addTip}
          parent={this}
          title="温馨提示"
          msg="添加孩子信息后，就可以提问啦～"
          cancleText="暂不添加"
          confirmText="添加孩子"
          onConfirm={this.add}
        />
        <AlertTip
          ref={this.completeTip}
          parent={this}
          title="温馨提示"
          customMsg={() => (
            <Text style={styles.message}>
              亲，宝贝信息填写不完整，请点击<Text style={styles.orange}>完善信息</Text>
              按钮，先完善信息，再提问哦~
            </Text>
          )}
          cancleText="取消"
          confirmText="完善信息"
          onConfirm={this.complete}
        />
      </>
    );
  }

  private renderChooseAlertContent = () => (
    <>
      <Text style={styles.note}>
        亲，为确保答疑质量，请仔细核对孩子基础信息，若信息有误，请先修改再提问。
      </Text>
      {this.childList.map(this.renderChild)}
    </>
  );

  /**
   * The row has two targets: its wide part chooses the child, the pencil opens the child's page
   * without changing the choice. A falsy sex leaves the birth text alone; otherwise 1 adds 男 and
   * other values add 女.
   */
  private renderChild = (child: QaChild) => {
    const { id, name, birth, sex } = child;
    const isChosen = id === this.choosedChild;
    return (
      <View key={id} style={styles.row}>
        <TouchableOpacity
          style={styles.child}
          accessibilityRole="radio"
          aria-checked={isChosen}
          onPress={() => this.handleChoose(child)}
        >
          <IconFont
            name={isChosen ? 'Checked' : 'UnChecked'}
            size={Variable.font20}
            color={isChosen ? Variable.light_oragge : '#CBCBCB'}
          />
          <View style={styles.texts}>
            {Boolean(name) && (
              <Text style={styles.name} numberOfLines={1}>
                {name}
              </Text>
            )}
            <Text style={styles.birth}>{sex ? `${birth}，${sex === 1 ? '男' : '女'}` : birth}</Text>
          </View>
        </TouchableOpacity>
        <TouchableOpacity
          style={styles.edit}
          accessibilityRole="button"
          accessibilityLabel="修改孩子信息"
          onPress={() => this.naviChild(child)}
        >
          <IconFont name="Edit" size={Variable.font18} color={Variable.basalt_grey} />
        </TouchableOpacity>
      </View>
    );
  };
}

const styles = StyleSheet.create({
  message: {
    fontSize: Variable.font16,
    lineHeight: 26,
    textAlign: 'center',
    color: Variable.black_three,
  },
  orange: { color: Variable.light_oragge },
  note: {
    marginBottom: 8,
    fontSize: Variable.font13,
    lineHeight: 20,
    color: Variable.dark_grey,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  child: { flex: 1, minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: Variable.font15, fontWeight: 'bold', color: Variable.black_five },
  birth: { fontSize: Variable.font13, color: Variable.basalt_grey },
  edit: { padding: 10, marginRight: -10 },
});
