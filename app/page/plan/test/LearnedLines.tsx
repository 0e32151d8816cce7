import { Text, type StyleProp, type TextStyle } from 'react-native';

import type { CourseResult } from './records';
import { totalOf } from './rules';

/** What somebody has learned who passed the test after a course. */
export const LearnedLines = ({
  data,
  textStyle,
}: {
  data: CourseResult;
  textStyle: StyleProp<TextStyle>;
}) => (
  <>
    <Text style={textStyle}>{`✓ 出色完成了《${data.courseName ?? ''}》的课程学习`}</Text>
    <Text style={textStyle}>{`✓ 掌握了${totalOf(data)}个科学育儿的方法，成为学霸一族`}</Text>
  </>
);
