import { StyleSheet, TouchableOpacity } from 'react-native';

import { shortTitle } from '@/common/util/lessonPlan';
import { PlainTitleBar } from '@/common/widgets/PlainTitleBar';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { SectionProps } from './SectionProps';

export const CoursePackTitleBar = ({ parent }: SectionProps) => (
  <PlainTitleBar
    title={shortTitle(parent.data.course_pack.name) || '父母成长专栏'}
    right={
      <TouchableOpacity
        style={styles.share}
        accessibilityRole="button"
        accessibilityLabel="分享"
        onPress={parent.onShare}
      >
        <IconFont name="NewShare" size={Variable.font24} color={Variable.black_two} />
      </TouchableOpacity>
    }
  />
);

const styles = StyleSheet.create({
  share: { width: 50, height: 44, alignItems: 'center', justifyContent: 'center' },
});
