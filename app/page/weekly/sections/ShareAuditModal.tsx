/*
 * Shows the conditions for a screenshot, an example picture and the review time, in a sheet that
 * holds no state. The title, button and body are overrides that the base sheet puts together, and
 * the button does no more than hide it.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Sheet } from '@/common/widgets/popups/Sheet';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { RED } from '../rules';

/**
 * Each text is also the React key of its row, so two equal entries would clash.
 */
const POINTS = [
  '分享的是当前周期的专属海报',
  '海报需在朋友圈保留2小时后，截图上传',
  '不可以分组或设置为私密',
];

/** What a screenshot must show to pass. */
export class ShareAuditModal extends Sheet {
  override selfProps() {
    // A tap on the backdrop leaves the sheet open, so the conditions don't vanish by a stray
    // touch.
    return { ...super.selfProps(), backdropPressToClose: false };
  }

  override title() {
    return '审核标准';
  }

  override buttons() {
    return [{ text: '我知道了', onPress: () => this.hide() }];
  }

  override renderBody() {
    return (
      <>
        {POINTS.map(this.renderText)}
        <Image source={Images.pic_week_example} style={styles.example} />
        <Text style={styles.note}>一定要按照正确的规范上传截图哦~</Text>
        <Text style={styles.note}>
          （上传截图 <Text style={styles.days}>3</Text> 个 工作日内审核完毕）
        </Text>
      </>
    );
  }

  /**
   * Passed to map as it is; the position and list that map adds are ignored.
   */
  private renderText = (text: string) => (
    <View key={text} style={styles.point}>
      <View style={styles.dot} />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', gap: 8 },
  dot: { width: 6, height: 6, marginTop: 10, borderRadius: 3, backgroundColor: Variable.black_two },
  text: { flex: 1, fontSize: Variable.font16, lineHeight: 26, color: Variable.black_five },
  example: { width: 257, height: 228, marginVertical: 16, borderRadius: 8, alignSelf: 'center' },
  note: {
    fontSize: Variable.font14,
    lineHeight: 24,
    textAlign: 'center',
    color: Variable.dark_grey,
  },
  days: { color: RED },
});
