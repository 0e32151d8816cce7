import { StyleSheet, View } from 'react-native';

import { TabNames } from '@/common/widgets/tabs/TabNames';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { CourseBagDetail } from '../CourseBagDetail';
import { isLearner, type PackTab } from '../rules';
import { CateLog } from './CateLog';
import { CoursePackIntro } from './CoursePackIntro';
import type { SectionProps } from './SectionProps';

const NAMES = [
  [0, '专栏介绍'],
  [1, '课程目录'],
] as const;

export const renderNames = ({ index, onCheck }: CourseBagDetail) => (
  <TabNames<PackTab> names={NAMES} checked={index} onPress={onCheck} />
);

/** The tabs inside the page. A change redraws them alone, for every draw of the page counts as a view. */
export class Tab extends Area<SectionProps> {
  protected override willMount() {
    const { parent } = this.props;
    if (isLearner(parent.data)) parent.index = 1;
  }

  override renderArea() {
    const { parent } = this.props;
    return (
      <View onLayout={({ nativeEvent }) => parent._setTitleHeight(nativeEvent.layout.y)}>
        {renderNames(parent)}
        <View style={styles.tab}>
          {parent.index === 0 ? <CoursePackIntro parent={parent} /> : <CateLog parent={parent} />}
        </View>
      </View>
    );
  }
}

/** What the price bar covers. */
const PRICE_BAR = 87;

const styles = StyleSheet.create({
  /** Another tab leaves the page where it was scrolled to. */
  tab: { minHeight: Variable.wHeight, paddingBottom: PRICE_BAR },
});
