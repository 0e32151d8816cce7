/*
 * Tries out the parts that forms are made of, in three exports. `Rows` goes through the
 * combinations of `ListItem`, `Fields` shows `MultilineTextInput`, and `Buttons` shows
 * `SwitchButton`. `Rows` draws through `renderArea` and uses the inherited `showMsg`, while the
 * other two are plain components with a little state. Refs serve where a row or a field is told
 * something other than through its props.
 */
import { Component, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Switch, Text, TextInput, View } from 'react-native';

import { Hr } from '@/common/widgets/forms/Hr';
import { ListItem } from '@/common/widgets/forms/ListItem';
import { MultilineTextInput } from '@/common/widgets/forms/MultilineTextInput';
import { SwitchButton } from '@/common/widgets/forms/SwitchButton';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { AppToast } from '@/root/overlays/AppToast';

const LONG = '孩子每天写作业都要拖到很晚，家长该怎么办？';
const arrow = <IconFont name="RightArrow" size={12} color="#c9cbcf" />;

/** Rows of settings and forms. */
export default class Rows extends Area {
  /**
   * Set by the row's ref callback and null while the row isn't mounted, hence the `?.`. A tap on
   * the row uses it to turn 计算中... into an orange 0B without any state in `Rows`.
   */
  private cache: ListItem | null = null;

  override renderArea() {
    return (
      <ScrollView>
        <ListItem labelText="只有标题" showSeparator />
        <ListItem
          ref={(row) => void (this.cache = row)}
          labelText="清除缓存"
          text="计算中..."
          headerContent={arrow}
          showSeparator
          onPress={() => this.cache?.refresh({ text: '0B', textStyle: styles.orange })}
        />
        <ListItem
          icon="Notification"
          iconSize={18}
          labelText="检查更新"
          showTip
          text="有新版本"
          headerContent={arrow}
          showSeparator
          feedback
          onPress={() => this.showMsg('不变淡的行')}
        />
        <ListItem labelText="我住在" text={LONG} headerContent={arrow} showSeparator />
        <ListItem labelText={LONG} text={LONG} headerContent={arrow} showSeparator />
        <ListItem labelText="推送" headerContent={<Switch value />} showSeparator />
        <ListItem
          labelText="昵称"
          headerContent={<TextInput style={styles.input} defaultValue="小明的妈妈" />}
          showSeparator
          content={<Text style={styles.content}>标题下面的内容</Text>}
        />
        <ListItem parent={this} labelText="父级决定的行" content={<Text>不显示</Text>} />
        <View style={styles.box}>
          <Hr />
          <Hr text="课程持续更新中" textStyle={styles.grey} marginLeft={20} marginRight={20} />
          <Hr lineStyle={styles.thick} />
        </View>
        <AppToast />
      </ScrollView>
    );
  }

  /**
   * This and `_renderContent` are meant for the row that gets `parent={this}`, whose own content
   * reads 不显示. That row knows them by name, so they can't be renamed here alone.
   */
  showTip = () => true;
  _renderContent = () => <Text style={styles.content}>父级给的内容</Text>;
}

type Typed = { text: string };

/** Fixed, growing and prefilled texts. */
export class Fields extends Component<object, Typed> {
  override state = { text: '' };
  /**
   * Lets a tap on the counter call the field's `onBlur`, to put the keyboard away.
   */
  private field: MultilineTextInput | null = null;

  /**
   * The first field may grow from 168, the second stays at 80 although its text is six times
   * `LONG`, and the third starts from `initValue`, which can be deleted down to nothing. The
   * counter uses `length`, which counts UTF-16 units, so an emoji may add 2.
   */
  override render() {
    return (
      <ScrollView contentContainerStyle={styles.box}>
        <MultilineTextInput
          ref={(field) => void (this.field = field)}
          style={[styles.field, { height: 168 }]}
          allowAutoHeight
          maxLength={500}
          placeholder="随文字变高，不低于 168"
          onChangeText={(text) => this.setState({ text })}
        />
        <Text onPress={() => this.field?.onBlur()}>{this.state.text.length}/500 收起键盘</Text>
        <MultilineTextInput
          style={[styles.field, { height: 80 }]}
          placeholder="固定高度"
          defaultValue={LONG.repeat(6)}
          onChangeText={() => undefined}
        />
        <MultilineTextInput
          style={[styles.field, { minHeight: 60 }]}
          allowAutoHeight
          initValue={`${LONG}（可以全部删掉）`}
          onChangeText={() => undefined}
        />
      </ScrollView>
    );
  }
}

/** The main button in its three states, and switched. */
export class Buttons extends Component<object, { taps: number }> {
  override state = { taps: 0 };
  /**
   * Counts from the latest state, so that quick taps add up.
   */
  private tap = () => this.setState(({ taps }) => ({ taps: taps + 1 }));

  /**
   * `options` is spread last and wins over the defaults: `{ enable: false }` keeps the text and
   * the tap handler, while a `text` replaces 保存.
   */
  private button(options: object): ReactNode {
    return <SwitchButton text="保存" buttonStyle={styles.button} onPress={this.tap} {...options} />;
  }

  /**
   * Two buttons have `enable: false`, one of them with `isClickDisable` as well; the number below
   * tells whether a tap came through. The last button becomes enabled with the third tap, as 2 > 2
   * is false and 3 > 2 is true.
   */
  override render() {
    return (
      <View style={styles.box}>
        {this.button({})}
        {this.button({ enable: false, isClickDisable: true })}
        {this.button({ enable: false })}
        {this.button({ text: '点三次以后可用', enable: this.state.taps > 2 })}
        <Text>{this.state.taps}</Text>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  orange: { color: '#da5426' },
  grey: { color: '#999' },
  thick: { height: 2, backgroundColor: '#ff904d' },
  input: { width: 160, textAlign: 'right', fontSize: 15 },
  content: { padding: 9 },
  box: { padding: 20, gap: 20 },
  field: { padding: 12, fontSize: 16, backgroundColor: '#f6f8fb' },
  button: { marginHorizontal: 12 },
});
