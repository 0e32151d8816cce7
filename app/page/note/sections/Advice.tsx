/*
 * Draws a panel that suggests what to write in a note: a heading, a fixed list of tips and, where
 * there is one, a sample text that can be unfolded. The sample is looked up by course on each
 * render and decides whether the lower part exists at all. Whether it is unfolded is kept on the
 * instance, and a press flips that and asks for a new render.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { DevData } from '@/common/util/DevData';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/**
 * Each text also serves as the React key of its row, so no two may be equal.
 */
const TIPS = [
  '学完这节课您收获到了什么；',
  '哪些内容对你有所启发；',
  '与孩子相处的时候有没有遇到类似的问题，您是如何处理的；',
  '学完这节课，您打算怎么做。',
];

/** Helps with the first sentence: what to write about, and how somebody else did. */
export class Advice extends Area<{ courseID: number | string }> {
  /**
   * A plain field and not React state: changing it draws nothing until _refresh() is called.
   */
  private isShow = false;

  private onToggle = () => {
    this.isShow = !this.isShow;
    this._refresh();
  };

  /**
   * Without a sample for the course the toggle is left out too, so there is no button that would
   * unfold nothing.
   */
  override renderArea() {
    const sample = DevData.getSingNote(this.props.courseID);
    return (
      <View style={styles.panel}>
        {this.renderHeader()}
        {this.renderTips()}
        {sample ? this.renderBottom(sample) : null}
      </View>
    );
  }

  private renderHeader() {
    return (
      <View style={styles.row}>
        <IconFont name="Proposal" size={Variable.font18} color={Variable.light_oragge} />
        <Text style={styles.title}>Orlesk建议您可以这样写</Text>
      </View>
    );
  }

  /**
   * The numbers come from the position in the list: index 0 is shown as "1.", so tips can be
   * reordered freely.
   */
  private renderTips() {
    return (
      <View style={styles.box}>
        {TIPS.map((tip, index) => (
          <View key={tip} style={styles.tip}>
            <Text style={styles.text}>{`${index + 1}.`}</Text>
            <Text style={[styles.text, styles.words]}>{tip}</Text>
          </View>
        ))}
      </View>
    );
  }

  /**
   * Takes the sample as an argument, so that it is known to be a non-empty text here.
   */
  private renderBottom(sample: string) {
    return (
      <>
        <TouchableOpacity
          style={[styles.row, styles.toggle]}
          accessibilityRole="button"
          aria-expanded={this.isShow}
          onPress={this.onToggle}
        >
          <IconFont name="Tips" size={Variable.font18} color={Variable.light_oragge} />
          <Text style={styles.title}>看看别人怎么写</Text>
          <IconFont
            name={this.isShow ? 'NewShow' : 'NewHide'}
            size={Variable.font18}
            color={Variable.basalt_grey}
          />
        </TouchableOpacity>
        {this.isShow && (
          <View style={styles.box}>
            <Text style={styles.text}>{sample}</Text>
          </View>
        )}
      </>
    );
  }
}

const styles = StyleSheet.create({
  panel: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  toggle: { paddingVertical: 4 },
  title: {
    flex: 1,
    fontSize: Variable.font15,
    lineHeight: 22,
    fontWeight: '600',
    color: Variable.black_five,
  },
  box: {
    gap: 4,
    padding: 14,
    borderWidth: 1,
    borderColor: Variable.light_grey,
    borderRadius: 8,
  },
  tip: { flexDirection: 'row', gap: 4 },
  text: { fontSize: Variable.font14, lineHeight: 24, color: Variable.dark_grey },
  words: { flex: 1 },
});
