/*
 * Draws the top of a course page: the picture, a count of lessons and learners laid over it, and a
 * white card whose rounded top covers the picture's lower edge. The line with the first day
 * appears only when the course has one.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';

import type { SpecialCourseRecord } from '../records';

/** The picture of a special course, and below it why the service recommends it. */
export function SpecialHeader({ course }: { course: SpecialCourseRecord }) {
  const { url_img, chapter_num, buy_num, desc, date_format } = course;
  // 12 lessons and 300 learners read "共 12 讲  |  300人已学习"; without lessons the separator goes too.
  const lessons = chapter_num > 0 ? `共 ${chapter_num} 讲  |  ` : '';
  return (
    <>
      <CacheImage source={{ uri: url_img }} style={styles.picture} />
      <Text style={styles.learners}>{`${lessons}${buy_num}人已学习`}</Text>
      <View style={styles.card}>
        <Text style={styles.reason} numberOfLines={2}>
          <Text style={styles.label}>推荐理由：</Text>
          {desc}
        </Text>
        {date_format ? (
          <Text style={styles.reason} numberOfLines={2}>
            <Text style={styles.label}>开班日期：</Text>
            {date_format}
          </Text>
        ) : null}
      </View>
    </>
  );
}

/**
 * Keeps the picture's proportions: in a window 375 wide it is 238 high.
 */
const HEIGHT = (Variable.wWdith * 714) / 1125;
/**
 * Shared by the card and the label over the picture. At a height of 238 the card starts at 226 and
 * the label spans 194 to 216, so a change here moves both and keeps the gap of 10.
 */
const OVERLAP = 12;

const styles = StyleSheet.create({
  picture: { width: Variable.wWdith, height: HEIGHT },
  learners: {
    position: 'absolute',
    top: HEIGHT - OVERLAP - 32,
    left: 12,
    paddingHorizontal: 10,
    borderRadius: 11,
    fontSize: Variable.font12,
    lineHeight: 22,
    color: Variable.white,
    backgroundColor: 'rgba(0,0,0,0.5)',
    overflow: 'hidden',
  },
  card: {
    gap: 6,
    marginTop: -OVERLAP,
    padding: 16,
    borderTopLeftRadius: OVERLAP,
    borderTopRightRadius: OVERLAP,
    backgroundColor: Variable.white,
  },
  reason: { fontSize: Variable.font14, lineHeight: 22, color: Variable.black_five },
  label: { fontWeight: '600' },
});
