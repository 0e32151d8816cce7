/*
 * Sets the common `Button` side by side in its filled, outlined, busy, disabled, coloured, small
 * and overlong forms, to be judged by eye and by tapping.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';

/**
 * Resolves after 2000 ms. The promise is returned to the button, which gives it something to wait
 * for; the line of text on the page says that it can't be pressed again for those two seconds.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 2000));

/** The app's button in all its states. */
export default function Buttons() {
  // `color` is shown with a pair of colours and with a single one. In the row of two, `flex: 1`
  // splits the width evenly.
  return (
    <View style={styles.page}>
      <Button text="立即报名" onPress={wait} />
      <Button text="正在提交" busy />
      <Button text="暂时不能报名" disabled />
      <Button text="稍后再说" outlined onPress={wait} />
      <Button text="稍后再说" outlined busy />
      <View style={styles.row}>
        <Button text="取消" outlined style={styles.part} />
        <Button text="确定" style={styles.part} onPress={wait} />
      </View>
      <Text style={styles.text}>按下后两秒内不能再按；其他颜色：</Text>
      <Button text="现在去学习" color={['#0E81F4', '#1AA8F1']} onPress={wait} />
      <Button text="查看全部" color={Variable.clear_blue_two} outlined />
      <Button text="文字比按钮长的时候会在末尾省略，不会换行，也不会超出按钮" />
      <View style={styles.row}>
        <Button small text="关注" onPress={wait} />
        <Button small text="已关注" outlined onPress={wait} />
        <Button small text="去学习" busy />
        <Button small text="已结束" disabled />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, padding: 24, gap: 16, backgroundColor: Variable.white },
  row: { flexDirection: 'row', gap: 12 },
  part: { flex: 1 },
  text: { marginTop: 8, fontSize: Variable.font14, color: Variable.dark_grey },
});
