/*
 * Draws what a course teaches from the data of its parent page: a longer text first, then the
 * numbered points, each block left out when it has nothing to show. An audio course has no tab of
 * lessons, which is where other courses show the related ones, so they are added here at the end.
 */
import { Image, ImageBackground, StyleSheet, Text, View } from 'react-native';

import { trimAll } from '@/common/util/Format';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { isAudio } from '../rules';
import { Content } from './Content';
import { RelateCourse } from './RelateCourse';
import type { SectionProps } from './SectionProps';

/** What the course is about: its introduction and, point by point, what it teaches. */
export const Brief = ({ parent }: SectionProps) => {
  const { info } = parent.data;
  // The graphic text wins and detail stands in when it is empty; with both empty no Content is
  // drawn.
  const text = info.graphic || info.detail;
  return (
    <>
      {text ? <Content parent={parent} data={text} /> : null}
      {info.point?.length > 0 && (
        <>
          <View style={styles.title}>
            <Image source={Images.pic_lesson_header} style={styles.icon} />
            <Text style={styles.titleText}>课程要点</Text>
          </View>
          <View style={styles.points}>{info.point.map(renderPoint)}</View>
        </>
      )}
      {isAudio(info) && <RelateCourse parent={parent} />}
    </>
  );
};

/**
 * The text is also the key, so the points of one course have to differ. Numbers start at 1, and
 * index > 0 puts a hairline above each point but the first: three points get two lines.
 */
const renderPoint = (point: string, index: number) => (
  <View key={point} style={[styles.point, index > 0 && styles.ruled]}>
    <ImageBackground source={Images.pic_ability_numbg} style={styles.badge}>
      <Text style={styles.number}>{index + 1}</Text>
    </ImageBackground>
    <Text style={styles.text}>{trimAll(point)}</Text>
  </View>
);

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', marginTop: 16, marginHorizontal: 16 },
  icon: { width: 24, height: 24 },
  titleText: {
    marginLeft: 4,
    fontSize: Variable.font17,
    fontWeight: '600',
    color: Variable.black_five,
  },
  points: {
    margin: 16,
    marginTop: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: '#FEF9F4',
  },
  point: { flexDirection: 'row', paddingVertical: 14 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Variable.light_grey },
  badge: { width: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  number: { fontSize: Variable.font18, fontWeight: '600', color: Variable.clear_blue_two },
  text: {
    flex: 1,
    marginLeft: 10,
    fontSize: Variable.font14,
    lineHeight: 24,
    color: Variable.black_five,
  },
});
