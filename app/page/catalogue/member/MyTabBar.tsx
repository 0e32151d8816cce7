/*
 * Draws the bar with the two tabs of a tab view and a link at its right end that depends on the
 * active tab. The tab view supplies activeTab and goToPage, so the bar holds no state and merely
 * asks for a change of page. The first tab comes with the study plan link, the second with the
 * year's schedule if there is one.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import { barStyles } from './CourseHeader';
import { webTokenFor } from './rules';
import { BarLink, StudyPlanLink } from './StudyPlanLink';

/**
 * Page 0 holds the courses and page 1 the lectures; the indexes used below must match the order of
 * the tab view's pages.
 */
type Props = {
  isSquare: boolean;
  /** The web page with the lectures of the year, without a query. */
  schedule?: string;
  /** Given by the tab view. */
  activeTab: number;
  goToPage: (index: number) => void;
};

/** Above the catalogue of the camp's members: courses and lectures. */
export class MyTabBar extends Area<Props> {
  /**
   * Lets other parts of the app bring the courses back to the front by an event, without a
   * reference to this bar.
   */
  protected override didMount() {
    this.listen('CourseNewTab', () => this.props.goToPage(0));
  }

  private openLectures = () => {
    Analytics.track('click_the_lecture_button', { live_tab_source_location: '高级会员tab页面' });
    this.props.goToPage(1);
  };

  /**
   * The text comes from the caller so that the analytics record the label as it was drawn. The
   * address gets its own question mark, which is why schedule must come without a query; the same
   * token goes into both parameters.
   */
  private openSchedule = (text: string) => {
    Analytics.track('click_schedule', { make_page_schedule: text });
    const { schedule = '' } = this.props;
    const token = webTokenFor(schedule);
    this.naviTo('Browser', { url: `${schedule}?u=${token}&us=${token}` });
  };

  override renderArea() {
    return (
      <View
        style={[barStyles.bar, this.props.isSquare && barStyles.square]}
        accessibilityRole="tablist"
      >
        {this.renderTab('育儿课程', 0, () => this.props.goToPage(0))}
        {this.renderTab('直播讲座', 1, this.openLectures, true)}
        {this.props.activeTab ? (
          this.renderSchedule()
        ) : (
          <StudyPlanLink parent={this} tab="家庭教育陪跑营tab" />
        )}
      </View>
    );
  }

  /**
   * The label fills the height of the bar, so the underline can sit 4 points above the bottom edge
   * without moving the text.
   */
  private renderTab(name: string, index: number, onPress: () => void, isHot = false) {
    const isActive = index === this.props.activeTab;
    return (
      <TouchableOpacity
        style={styles.tab}
        activeOpacity={0.8}
        accessibilityRole="tab"
        aria-selected={isActive}
        onPress={onPress}
      >
        <View style={styles.label}>
          <Text style={[styles.name, isActive && styles.activeName]}>{name}</Text>
          {isActive && <View style={styles.underline} />}
        </View>
        {isHot && <Image source={Images.icon_hot} style={styles.hot} />}
      </TouchableOpacity>
    );
  }

  /**
   * An absent or empty address gives no link, so openSchedule isn't reached without one. The year
   * is the device's current one.
   */
  private renderSchedule() {
    if (!this.props.schedule) return null;
    const text = `${new Date().getFullYear()}年课表`;
    return <BarLink text={text} onPress={() => this.openSchedule(text)} />;
  }
}

const styles = StyleSheet.create({
  tab: { height: 48, marginRight: 20, flexDirection: 'row', alignItems: 'center' },
  label: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  name: { fontSize: Variable.font16, color: Variable.dark_grey },
  activeName: { fontWeight: 'bold', color: Variable.black_five },
  underline: {
    position: 'absolute',
    bottom: 4,
    width: 18,
    height: 3,
    borderRadius: 2,
    backgroundColor: Variable.light_oragge,
  },
  hot: { width: 24, height: 14, marginLeft: 4, marginBottom: 14 },
});
