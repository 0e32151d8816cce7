/*
 * Draws one course of the gift with its picture, texts and learning state. The row and the button
 * in it share one handler, which decides between sign-in, a hint to receive the course first, and
 * opening it. Whether the course is received comes from the page, while the state shown comes from
 * the course's own status.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { openCourse } from '@/common/util/courseEntry';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import type { RequiredCourseGift } from '../records';

/**
 * Status 0 means learned, so it must not be tested as if it were an empty value. The entry decides
 * both the label and the button: 0 and 1 offer to go on learning.
 */
const STATES: Record<number, [label: string, colour: string] | undefined> = {
  0: ['已学完', '#cbcbcb'],
  1: ['学习中', Colour.link],
};
/**
 * Used for each status without an entry above, a missing one included; the button then offers to
 * start.
 */
const UNSEEN: [string, string] = ['未学习', Colour.alert];

type Props = { data: RequiredCourseGift['courses'][number]; isReceived: boolean };

/** A gift course, which opens once it was received. */
export class ZezOdudovCourseItem extends Area<Props> {
  private onPressButton = () => {
    const { data, isReceived } = this.props;
    // Visitors are asked first: while the gift is open its courses count as not received, and a
    // visitor would otherwise be told to receive them instead of being led to sign in.
    if (LoginState.getVisitorState()) this.showLogin();
    else if (!isReceived) this.showMsg('请先领取课程，再学习~');
    else openCourse(data, { fromPage: '新人礼包详情页' });
  };

  override renderArea() {
    const { title, sub_title, thumb, status } = this.props.data;
    // Status 1 gives the learning label in the link colour; a status of 2 finds no entry and gives
    // the unseen label in the alert colour.
    const [label, color] = STATES[status] ?? UNSEEN;
    return (
      <TouchableOpacity
        style={styles.row}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.onPressButton}
      >
        <CacheImage source={{ uri: thumb }} style={styles.picture} />
        <View style={styles.texts}>
          <Text style={styles.title} numberOfLines={2}>
            {title}
          </Text>
          <Text style={styles.about} numberOfLines={2}>
            {sub_title}
          </Text>
          <View style={styles.state}>
            <Text style={[styles.label, { color }]}>{label}</Text>
            <Button
              small
              text={STATES[status] ? '继续学习' : '立即学习'}
              color="#FF7A4D"
              style={styles.button}
              onPress={this.onPressButton}
            />
          </View>
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * The texts are at least as high as the picture, 80, so with short texts the state line still ends
 * level with its lower edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 12, paddingVertical: 10 },
  picture: { width: 130, height: 80, borderRadius: 8, overflow: 'hidden' },
  texts: { flex: 1, minHeight: 80, marginLeft: 10, justifyContent: 'space-between' },
  title: {
    fontSize: Variable.font15,
    lineHeight: 20,
    fontWeight: '600',
    color: Variable.black_five,
  },
  about: { fontSize: Variable.font12, lineHeight: 17, color: Variable.warm_grey },
  state: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: 6,
  },
  label: { fontSize: Variable.font12 },
  button: { alignSelf: 'center' },
});
