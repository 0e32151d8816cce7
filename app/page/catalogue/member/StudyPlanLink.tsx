/*
 * Provides the link shared by the bars above the catalogue, and the study plan link built on it.
 * The latter records the press and then leads to the plan or, for a visitor, to the login.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

/** An orange link at the right end of a bar. */
export const BarLink = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} accessibilityRole="link" onPress={onPress}>
    <Text style={styles.text}>{text}</Text>
    <IconFont name="RightArrow" size={Variable.font10} color={Variable.light_oragge} />
  </TouchableOpacity>
);

/** Leads to a study plan of the parent's own. */
export class StudyPlanLink extends Area<{ tab: string }> {
  /**
   * Tracked before the visitor check, so presses by visitors count too. The tab's name goes in
   * front, as in 课程会员tab-制定学习计划.
   */
  private open = () => {
    const make_page_source_location = `${this.props.tab}-制定学习计划`;
    Analytics.track('click_make_plan', { make_page_source_location });
    if (LoginState.getVisitorState()) this.showLogin();
    else this.naviTo('AccompanyingStudyPlan');
  };

  override renderArea() {
    return <BarLink text=" 学习计划" onPress={this.open} />;
  }
}

/**
 * The automatic left margin pushes the link to the right end of whichever row holds it.
 */
const styles = StyleSheet.create({
  link: {
    height: 48,
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
  },
  text: { fontSize: Variable.font13, color: Variable.light_oragge },
});
