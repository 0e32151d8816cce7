/*
 * Lists the user's published notes page by page, or invites to the courses when there are none.
 * NoteList asks for the pages and chooses between list and empty view; Note draws the rows from
 * the same records. Other pages name this one in noticePageRefresh after a note was posted or
 * deleted.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { NoteRecord } from './records';
import { NoteItem } from './sections/NoteItem';

/** The notes that the user has published. */
export class NoteList extends PagedPage<NoteRecord> {
  static override navigationOptions = PagedPage.SubNaviHeader('我的笔记');

  override per = 15;

  /**
   * No course is passed, so the notes of all courses come mixed.
   */
  override askPage(page: number, per: number) {
    return this.query<{ list?: NoteRecord[] }>('/column/v1/notes_list', { page, per });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // A missing list and an empty one both lead to the empty view.
    return (
      <View style={styles.page}>
        {this.dataList?.length ? <Note parent={this} isHideToast /> : this.renderEmpty()}
      </View>
    );
  }

  private renderEmpty() {
    return (
      <View style={styles.empty}>
        <Image source={Images.pic_default_noresult_new} style={styles.picture} />
        <Text style={styles.text}>还没有笔记哦</Text>
        <Button text="前往看课" style={styles.button} onPress={() => this.naviTo('Home')} />
      </View>
    );
  }
}

class Note extends PagedList<NoteRecord> {
  /**
   * The inherited props are spread first, so the style given here wins over one of theirs.
   */
  override selfProps() {
    return { ...super.selfProps(), contentContainerStyle: styles.list };
  }

  /**
   * Nothing is drawn between rows, so any gap has to come from NoteItem itself.
   */
  override renderSeparator() {
    return null;
  }

  /**
   * A deleted note is handed to the owner's drop as the same record that the row was drawn from.
   */
  override renderRow({ item }: ListRow<NoteRecord>) {
    return <NoteItem parent={this} data={item} onDeleted={() => this.owner.drop(item)} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white_four },
  list: { paddingTop: 4 },
  empty: { alignItems: 'center', paddingTop: 102 },
  picture: { width: 142, height: 142 },
  text: { marginTop: 8, fontSize: Variable.font14, lineHeight: 20, color: Variable.basalt_grey },
  button: { width: 182, height: 42, marginTop: 24 },
});
