/*
 * Shows the title of the lecture list and, once the address of the yearly schedule is known, a
 * button that opens it in the in-app browser. The address comes from the parent as a prop.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { isOwnAddress } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { LoginToken } from '@/core/stores/LoginToken';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { addQuery } from '@/platform/webAddress';

type Props = {
  /** The web page with the lectures of the year; empty until it is known. */
  schedule: string;
};

/** The title bar of the lecture list. */
export class LiveStickyBar extends Area<Props> {
  private onPressSchedule = () => {
    const { schedule } = this.props;
    Analytics.track('click_live_schedule', {
      live_schedule_source_page: '直播讲座列表页右上角入口',
    });
    // Encoded, since a character such as `&` in the token would otherwise end the parameter early.
    const token = `us=${encodeURIComponent(LoginToken.getWebUS())}`;
    // Only an address that `isOwnAddress` accepts gets the login token; any other is opened
    // unchanged, so the token isn't handed to it.
    this.naviTo('Browser', {
      url: isOwnAddress(schedule) ? addQuery(schedule, token) : schedule,
      showShare: true,
      shareTitle: 'Orlesk亲授 | 全年育儿直播讲座来了',
    });
  };

  override renderArea() {
    return (
      <PlainTitleBar
        parent={this}
        title="直播讲座"
        right={this.props.schedule && this.renderSchedule()}
      />
    );
  }

  /**
   * The year is the device's current one, read at each render, not taken from the schedule.
   */
  private renderSchedule() {
    return (
      <TouchableOpacity
        style={styles.schedule}
        accessibilityRole="button"
        onPress={this.onPressSchedule}
      >
        <Text style={styles.text}>{new Date().getFullYear()}年课表</Text>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  schedule: { height: 44, justifyContent: 'center', paddingHorizontal: 15 },
  text: { fontSize: Variable.font14, color: Variable.light_oragge },
});
