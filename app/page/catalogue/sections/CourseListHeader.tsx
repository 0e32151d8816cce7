import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/PlainTitleBar';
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
    return (
      <PlainTitleBar
        parent={this}
        title={this.title}
        left={this.renderSearch()}
        right={this.renderButton()}
      />
    );
  }

  protected renderSearch(): React.ReactNode {
    return null;
  }

  private renderButton() {
    return (
      <TouchableOpacity
        style={styles.age}
        accessibilityRole="button"
        accessibilityLabel="切换年龄段"
        onPress={this.props.onToggleAge}
      >
        <Text style={styles.ageText}>{this.props.ageGroup === 1 ? '0-6岁' : '6+ 岁'}</Text>
        <IconFont name="AgeChange" size={Variable.font14} color={Variable.light_oragge} />
      </TouchableOpacity>
    );
  }
}

/** The title bar of the courses by college and by category. */
export class CourseListHeader extends QuestionCourseBar {
  protected override title = '视频课程';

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
  age: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 16 },
  ageText: { fontSize: Variable.font14, color: Variable.black_five },
  search: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
});
