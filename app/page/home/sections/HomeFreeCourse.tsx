import { StyleSheet, View } from 'react-native';

import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { MembershipLevel } from '@/core/types';
import type { CourseEntry } from '@/page/catalogue/records';
import { Analytics } from '@/platform/analytics';

import { cardStyles } from './cardStyles';
import { CourseGrid } from './CourseGrid';
import type { SectionProps } from './SectionProps';
import { SectionTitle } from './SectionTitle';

/** What this section calls the levels of membership in the analytics. */
const userTypes: Record<number, string | undefined> = {
  [MembershipLevel.none]: '非会员',
  [MembershipLevel.camp]: '家庭教育陪跑营',
  [MembershipLevel.course]: '课程会员',
};

/** The first courses of those that are free for a limited time. */
export class HomeFreeCourse extends Area<SectionProps> {
  override renderArea() {
    const courses = this.props.feed.free_course?.slice(0, 4);
    if (!courses?.length) return null;
    return (
      <View style={cardStyles.section}>
        <SectionTitle title="限时免费" onPressMore={this.openAll} />
        <View style={[cardStyles.card, styles.card]}>
          <CourseGrid courses={courses} gap={10} radius={6} isFree onPress={this.onPressItem} />
        </View>
      </View>
    );
  }

  private openAll = () => {
    GA.event('EVENT_CLICK_HOME_FREE_ALL');
    this.naviTo('LearnListFree');
  };

  private onPressItem = ({ id, name }: CourseEntry) => {
    const user_type = userTypes[this.props.feed.user_info.vip];
    if (user_type) Analytics.registerSuperProperties({ user_type });
    GA.event('EVENT_CLICK_HOME_FREE', 'course', name);
    this.naviTo('LearnDetail', { courseID: id, fromPage: '首页限时免费' });
  };
}

const styles = StyleSheet.create({ card: { paddingTop: 16, paddingBottom: 8 } });
