/*
 * Keeps a bar at the bottom of the college page whose button leads to the membership page. A press
 * first reports an event with the facts handed in, then navigates. Whether the bar is shown at all
 * is up to whoever renders it, as no membership is checked here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

/** Leads those who aren't members to the membership. */
export class CollegeDetailFooter extends Area<{ facts: object }> {
  /**
   * The facts are spread into a new object, so the one in the props isn't handed on itself.
   */
  private onPress = () => {
    Analytics.track('click_college_start_learn_button', { ...this.props.facts });
    this.naviTo('VipHome', { showCourseVip: true, fromPage: '学院详情页-立即开启学院学习' });
  };

  override renderArea() {
    return (
      <SafeAreaView edges={['bottom']} style={styles.footer}>
        <View style={styles.row}>
          <Text style={styles.text} numberOfLines={1}>
            12大学院陪伴成长
          </Text>
          <Button
            text="立即开启学院学习"
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={this.onPress}
          />
        </View>
      </SafeAreaView>
    );
  }
}

/**
 * Being absolute, the bar takes no room in the layout: what scrolls beneath needs its own space at
 * the end, at least the row's 54 and the bottom inset.
 */
const styles = StyleSheet.create({
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.light_grey,
    backgroundColor: Variable.white,
  },
  row: { height: 54, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  text: { flex: 1, marginRight: 8, fontSize: Variable.font14, color: Variable.black_five },
  button: { height: 38, paddingHorizontal: 14 },
  buttonText: { fontSize: Variable.font15 },
});
