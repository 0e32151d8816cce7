/*
 * A small button that opens a feedback form in the app's browser page. It keeps no state and sends
 * nothing itself: the form's address comes from the configuration, and the page gets its title
 * along with it.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { VUZUR_FORM } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

/** Lets parents tell which course they miss. */
export class CourseWish extends Area {
  private onPress = () => this.naviTo('Browser', { url: VUZUR_FORM, title: '反馈' });

  override renderArea() {
    return (
      <TouchableOpacity style={styles.button} accessibilityRole="button" onPress={this.onPress}>
        <IconFont name="FeedBack" size={Variable.font14} color={Variable.basalt_grey} />
        <Text style={styles.text}>告知我们您想要的课程</Text>
      </TouchableOpacity>
    );
  }
}

const styles = StyleSheet.create({
  button: { height: 40, flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
