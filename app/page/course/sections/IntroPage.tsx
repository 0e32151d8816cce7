/*
 * Puts together the introduction tab from the parts that the course record has. A summary, if
 * there is one, comes first in both layouts. With a `graphic` the illustrated content follows,
 * then perhaps a card that invites to share and the related courses; without it there is the plain
 * description with its points.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { isIOS } from '@/platform/system';

import { isAudio } from '../rules';
import { CourseDesc, CourseSummary } from './briefParts';
import { Content } from './Content';
import { RelateCourse } from './RelateCourse';
import type { SectionProps } from './SectionProps';

/** What the course is about: an illustrated text, or a short one with the points that it makes. */
export const IntroPage = ({ parent }: SectionProps) => {
  const { info, is_blue } = parent.data;
  const summary = info.summary ? <CourseSummary data={info.summary} /> : null;
  // This early return also leaves out the share card and the related courses, so a course without
  // `graphic` shows neither, whatever `is_blue` says.
  if (!info.graphic) {
    return (
      <>
        {summary}
        <CourseDesc detail={info.detail} points={info.point} />
      </>
    );
  }
  // `Boolean` matters around `is_blue`: a bare 0 before `&&` would be handed to React as something
  // to draw. Related courses appear for audio courses only.
  return (
    <>
      {summary}
      <Content parent={parent} data={info.graphic} />
      {Boolean(is_blue) && <ShareCard onPress={parent.onShare} />}
      {isAudio(info) && <RelateCourse parent={parent} />}
    </>
  );
};

/** For members of the referral programme. */
const ShareCard = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    style={styles.card}
    activeOpacity={0.8}
    accessibilityRole="button"
    onPress={onPress}
  >
    <Text style={styles.text}>{'分享该课程让更多父母受益\n获取更多Quillet权益'}</Text>
    <View style={styles.button}>
      <Text style={styles.buttonText}>马上分享</Text>
    </View>
  </TouchableOpacity>
);

/**
 * Fixed when the module loads. An iOS window 320 wide gets the smaller type, one of 375 doesn't.
 */
const isSmall = isIOS && Variable.wWdith < 375;

const styles = StyleSheet.create({
  card: {
    height: 51,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    margin: 15,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Variable.paleGrey,
  },
  text: { fontSize: isSmall ? 10 : 14, lineHeight: 20, color: Variable.denim },
  button: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: 15,
    backgroundColor: Variable.clear_blue_two,
  },
  buttonText: { fontSize: isSmall ? 11 : 14, color: Variable.white },
});
