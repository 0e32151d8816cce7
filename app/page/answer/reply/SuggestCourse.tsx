import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { AnswerCourseList } from '../AnswerCourseList';

/** The courses that go along with the answer. */
export class SuggestCourse extends Area {
  private onAddCourse = () => {
    GA.event('EVENT_CLICK_ANSWER_COURSE_ADD');
    if (AnswerCourseList.isFull()) this.showMsg('最多只能添加3门课程哦~');
    else this.naviTo('AnswerSearchCourse');
  };

  private onDelete(id: number) {
    GA.event('EVENT_CLICK_ANSWER_COURSE_DEL');
    AnswerCourseList.deleteCourse(id);
    this._refresh();
  }

  override renderArea() {
    return (
      <View>
        <View style={styles.head}>
          <Text style={styles.heading}>建议学习课程</Text>
          <Text style={styles.hint}>最多可添加3门课程</Text>
          <Button small outlined text="添加课程" onPress={this.onAddCourse} />
        </View>
        {AnswerCourseList.getCourse().map(({ course_id, thumb, name, desc = '' }) => (
          <View key={course_id} style={styles.course}>
            <CacheImage source={{ uri: thumb }} style={styles.picture} />
            <View style={styles.texts}>
              <Text style={styles.name} numberOfLines={2}>
                {name}
              </Text>
              <Text style={styles.desc} numberOfLines={1}>
                {desc.replaceAll(',', ' · ')}
              </Text>
            </View>
            <TouchableOpacity
              hitSlop={10}
              accessibilityRole="button"
              accessibilityLabel={`去掉${name}`}
              onPress={() => this.onDelete(course_id)}
            >
              <IconFont name="Delete2" size={16} color={Variable.warm_grey} />
            </TouchableOpacity>
          </View>
        ))}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', marginTop: 24, marginBottom: 4 },
  heading: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  hint: { flex: 1, marginLeft: 8, fontSize: Variable.font12, color: Variable.warm_grey },
  course: { flexDirection: 'row', marginTop: 14 },
  picture: { width: 98, height: 60, borderRadius: 7, overflow: 'hidden' },
  texts: { flex: 1, marginHorizontal: 12, justifyContent: 'space-between' },
  name: { fontSize: Variable.font15, lineHeight: 20, color: Variable.black_five },
  desc: { fontSize: Variable.font12, color: Variable.warm_grey },
});
