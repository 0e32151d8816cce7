/*
 * Two title bars with an age button on the right, the second of them with a search button on the
 * left. The base class lays out the bar and leaves the title and the left side to be overridden,
 * so a change to its `renderArea` reaches both. The age belongs to the parent, which passes it in
 * and is told of a press.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import { AgeButton } from '@/common/widgets/parts/AgeButton';
import { Area } from '@/core/Area';
import type { AgeGroupCode } from '@/core/stores/AgeGroup';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

type Props = { ageGroup: AgeGroupCode; onToggleAge: () => void };

/** The title bar of the questions, with the age that the courses are for. */
export class QuestionCourseBar extends Area<Props> {
  protected title = '常见育儿问题';

  override renderArea() {
    const { ageGroup, onToggleAge } = this.props;
    return (
      <PlainTitleBar
        parent={this}
        title={this.title}
        left={this.renderSearch()}
        right={<AgeButton age={ageGroup} onPress={onToggleAge} />}
      />
    );
  }

  /**
   * Null leaves the left side without a button of this bar's own.
   */
  protected renderSearch(): React.ReactNode {
    return null;
  }
}

/** The title bar of the courses by college and by category. */
export class CourseListHeader extends QuestionCourseBar {
  protected override title = '视频课程';

  /**
   * An arrow function, so that `this` is still the bar when the button calls it.
   */
  private openSearch = () => {
    Analytics.track('click_search_button', { click_search_button_page: '育儿课程列表-搜索' });
    this.naviTo('Search');
  };

  protected override renderSearch() {
    return (
      <TouchableOpacity
        style={styles.search}
        accessibilityRole="button"
        accessibilityLabel="搜索"
        onPress={this.openSearch}
      >
        <IconFont name="NewSearch" size={Variable.font20} color={Variable.black_five} />
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  search: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
