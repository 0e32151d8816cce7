/*
 * Puts the member's banner above the course catalogue, both fed by what MemberTab loads; the
 * banner stays empty until the data is there.
 */
import { View } from 'react-native';

import { CourseBag } from '../CourseBag';
import { MemberTab, memberTabStyles } from './MemberTab';
import { VipTips } from './VipTips';

/** The tab of the course members. */
export class CourseVip extends MemberTab {
  /**
   * Sent as member_type by the inherited request.
   */
  protected readonly memberType = 2;

  override renderPage() {
    return (
      <View style={memberTabStyles.page}>
        <VipTips parent={this} tips={this.data?.member_tips} sensorsName="课程会员tab-" />
        <CourseBag parent={this} vip={false} hideTip alone />
      </View>
    );
  }
}
