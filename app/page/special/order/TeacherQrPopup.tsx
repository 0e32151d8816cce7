/*
 * Shows one of two WeChat codes in a dialog, for the user to save as a screenshot and scan. show()
 * picks whose code it is; title() and renderBody() then read that choice and take the code and the
 * words from the parent page's loaded data, which must be there before the pop-up is drawn.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Dialog } from '@/common/widgets/popups/Dialog';
import { Variable } from '@/design/Variable';

import type { SpecialSeller } from './records';

/** "zx" is who advises parents before they join, "tc" who teaches their class. */
type Teacher = 'zx' | 'tc';

/** The WeChat code of a teacher. */
export class TeacherQrPopup extends Dialog<{ parent: SpecialSeller }> {
  private teacher: Teacher = 'zx';

  override show(teacher: Teacher = 'zx'): void {
    this.teacher = teacher;
    super.show();
    // The teacher is a plain field, so React doesn't notice that it changed; without this, a
    // pop-up drawn before could keep the other code.
    this._refresh();
  }

  override title() {
    if (this.teacher === 'zx') return '请添加课程老师咨询哦~';
    return this.props.parent.data.qr_code_tc_desc || '请及时添加老师，等待开课哟';
  }

  override renderBody() {
    const { qr_code_zx, qr_code_tc } = this.props.parent.data;
    const uri = this.teacher === 'zx' ? qr_code_zx : qr_code_tc;
    return (
      <View style={styles.body}>
        <CacheImage source={{ uri }} style={styles.code} />
        <Text style={styles.hint}>截图保存到手机，微信扫一扫添加~</Text>
      </View>
    );
  }
}

const SIDE = 0.4 * Variable.wWdith;

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 16, paddingBottom: 8 },
  code: { width: SIDE, height: SIDE },
  hint: {
    fontSize: Variable.font13,
    lineHeight: 20,
    textAlign: 'center',
    color: Variable.basalt_grey,
  },
});
