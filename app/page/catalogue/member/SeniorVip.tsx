/*
 * Stacks the banner and the weekly answers above the catalogue, and tells the catalogue how tall
 * that stack is. The height starts as an estimate, 92 points at a width of 375, and is replaced by
 * the measured one after layout.
 */
import { View } from 'react-native';

import { Variable } from '@/design/Variable';

import { CourseBag } from '../CourseBag';
import { MemberTab, memberTabStyles } from './MemberTab';
import { VipTips } from './VipTips';
import { WeeklyQA } from './WeeklyQA';

/** The tab of the camp's members, with their weekly answers. */
export class SeniorVip extends MemberTab<{ refreshNum: number }> {
  protected readonly memberType = 1;
  /** Of what stands above the catalogue. */
  private hideHeight = ((Variable.wWdith - 24) / 351) * 92;

  /**
   * The early return matters: a refresh can lead to another layout event, and without the
   * comparison an unchanged height would redraw the tab again.
   */
  private measure = (height: number) => {
    if (height === this.hideHeight) return;
    this.hideHeight = height;
    this._refresh();
  };

  override renderPage() {
    const { member_tips, qa_tips, live_pre } = this.data ?? {};
    return (
      <View style={memberTabStyles.page}>
        <View onLayout={({ nativeEvent }) => this.measure(nativeEvent.layout.height)}>
          <VipTips parent={this} tips={member_tips} sensorsName="家庭教育陪跑营tab-" />
          <WeeklyQA
            parent={this}
            tip={qa_tips}
            vip={member_tips?.vip_type}
            refreshNum={this.props.refreshNum}
          />
        </View>
        <CourseBag parent={this} vip hideTip alone hideHei={this.hideHeight} schedule={live_pre} />
      </View>
    );
  }
}
