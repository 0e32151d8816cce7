/*
 * Shows the heading of the answer, a help link for silent audio, and the expert's portrait and
 * description. A press on the link shows the mute hint and starts a timer that takes it away
 * again. Both changes go through one setter, which stores the flag and then refreshes. The heading
 * and the link stay even when there is no expert to show.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { ExpertQuestionDetailRecord } from '../records';
import { MuteHintPopover } from './MuteHintPopover';

/**
 * In milliseconds, counted from the latest press.
 */
const HINT_MS = 4000;

/** Who answered, and what to do when there is nothing to hear. */
export class RespondentSection extends Area<{
  expert: ExpertQuestionDetailRecord['respondent_info'];
}> {
  /**
   * A plain field, not React state: setting it alone changes nothing on screen.
   */
  private isHintShown = false;
  private timer?: ReturnType<typeof setTimeout>;

  /**
   * A timer still running would otherwise refresh a section that is gone. With no timer set,
   * clearTimeout does nothing.
   */
  protected override willUnmount() {
    clearTimeout(this.timer);
  }

  /**
   * Drops the earlier timer first, so that a second press prolongs the hint. Pressed at 0 and
   * again at 3000, it goes at 7000; with the first timer left running, it would go at 4000.
   */
  private showHint = () => {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.setHint(false), HINT_MS);
    this.setHint(true);
  };

  /**
   * Stores the flag before the refresh, since renderArea reads it.
   */
  private setHint(isShown: boolean) {
    this.isHintShown = isShown;
    this._refresh();
  }

  override renderArea() {
    const { expert } = this.props;
    return (
      <View style={styles.section}>
        <View style={styles.head}>
          <Text style={styles.title}>专家支招</Text>
          <TouchableOpacity
            style={styles.hint}
            hitSlop={12}
            accessibilityRole="button"
            onPress={this.showHint}
          >
            <Text style={styles.hintText}>音频无声音</Text>
            <IconFont name="Help" size={14} color={Variable.basalt_grey} />
          </TouchableOpacity>
          {this.isHintShown && <MuteHintPopover />}
        </View>
        {expert && (
          <View style={styles.expert}>
            <Avatar uri={expert.avatar} style={styles.avatar} />
            <View style={styles.texts}>
              <Text style={styles.name} numberOfLines={1}>
                {`${expert.name}·${expert.level ?? ''}`}
              </Text>
              <Text style={styles.desc}>{expert.desc}</Text>
            </View>
          </View>
        )}
      </View>
    );
  }
}

/**
 * The section is raised as well as its head, because the hint reaches down past the head and has
 * to lie over the section's later siblings too.
 */
const styles = StyleSheet.create({
  section: { zIndex: 1, padding: 16, paddingBottom: 0 },
  /** The hint under it lies over all that follows. */
  head: { zIndex: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  hint: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  hintText: { fontSize: Variable.font12, color: Variable.basalt_grey },
  expert: { flexDirection: 'row', marginTop: 14 },
  avatar: { width: 32, height: 32, borderRadius: 16, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 10 },
  name: {
    fontSize: Variable.font15,
    lineHeight: 20,
    fontWeight: '600',
    color: Variable.black_five,
  },
  desc: { fontSize: Variable.font13, lineHeight: 19, color: Variable.warm_grey },
});
