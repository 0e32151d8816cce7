/*
 * Shows what comes after a paid order. The sign-up form is requested first, and the callback of
 * that load requests the course. While the form has fields and has not been sent, it takes the
 * place of the next steps; afterwards the teacher's QR code, the contract and the way to the
 * lessons appear. The order parameters from navigation tie it together: goods_type is the id of
 * the course, goods_id that of the class.
 */
import { createRef } from 'react';
import { ActivityIndicator, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { SuccessCard } from '@/common/pay/SuccessCard';
import { PosterView } from '@/common/share/PosterView';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { nestedFields } from '@/core/nestedFields';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import type { ClassSignupForm } from '@/page/order/records';
import { SignupForm } from '@/page/order/sections/SignupForm';

import type { CourseClass, SpecialCourseRecord } from '../records';
import type { SpecialOrderParams } from './records';
import { studyScreen } from './rules';

type Params = { orderParams: SpecialOrderParams };

/** Follows the payment of a special course: who takes part, whom to add in WeChat, and the way to the lessons. */
export class BuyZXKSuccess extends Page<Params, ClassSignupForm> {
  static override navigationOptions = Page.SubNaviHeader('支付成功');

  /** The form was sent from here. */
  private isSent = false;
  /** Undefined while it loads, null when it can't be had. */
  private course?: SpecialCourseRecord | null;
  /**
   * Wraps the QR code alone, so the saved picture leaves out the frame and the texts.
   */
  private code = createRef<PosterView>();
  /**
   * Set only while the form is mounted, thus null after sending or when there are no fields.
   */
  private signup = createRef<SignupForm>();

  protected override lacksParams() {
    return typeof this.param.orderParams !== 'object';
  }

  /**
   * Falls back to false once the form is gone, as its ref is null then.
   */
  override get hasBegun() {
    return Boolean(this.signup.current?.isEditing);
  }

  override loadRemoteData() {
    const { goods_id: cp_class_id } = this.param.orderParams;
    const path = '/course_pack/v2/specialOrderPostInfo?methodGet=get';
    return {
      req: this.query<ClassSignupForm>(path, { cp_class_id }),
      // Not awaited: the form can be drawn while the course is still on its way.
      callback: () => void this.loadCourse(),
    };
  }

  /**
   * Serves the first load and the retry button alike. Going back to undefined and redrawing first
   * replaces the error text with the spinner.
   */
  private loadCourse = async (): Promise<void> => {
    this.course = undefined;
    this._refresh();
    const { goods_type: id } = this.param.orderParams;
    const path = '/course_pack/v2/specialCourseDetail?methodGet=get';
    const { result, data } = await this.query<SpecialCourseRecord>(path, { id });
    // An error, or a reply without data, must end as null. With error 0 and data undefined, the
    // left side is undefined; without "|| null" the spinner would never stop.
    this.course = (result?.error === 0 && data) || null;
    this._refresh();
  };

  private onSubmit = async (form_json: ClassSignupForm) => {
    const { order_id: id_str, goods_id: cp_class_id } = this.param.orderParams;
    const form = { id_str, cp_class_id, ...nestedFields({ form_json }) };
    const reply = await this.submit('/course_pack/v2/specialOrderPostSub', form);
    // Only a reply with error 0 hides the form. After any other the form stays mounted with what
    // was typed, and the reply goes back to it in either case.
    if (reply.result?.error === 0) {
      // Set before the redraw, because hasForm depends on it: the loaded data may still list
      // fields, and the form would otherwise be shown again.
      this.isSent = true;
      this.refresh();
    }
    return reply;
  };

  onSave = (): void => void this.code.current?.save('图片保存成功');

  _study = (): void => {
    const screen = studyScreen(this.param.orderParams);
    // studyScreen() may give nothing for these parameters; the press then has no effect.
    if (screen) this.naviAndResetTo1(...screen);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const hasForm = Boolean(this.data?.list?.length) && !this.isSent;
    return (
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
      >
        <SuccessCard text={this.isSent ? '提交地址成功' : '支付成功'} />
        {hasForm ? (
          <View style={styles.form}>
            <SignupForm
              ref={this.signup}
              parent={this}
              form={this.data}
              isSent={false}
              onSend={this.onSubmit}
            />
          </View>
        ) : (
          this.renderNext()
        )}
      </ScrollView>
    );
  }

  private renderNext() {
    const { course } = this;
    // Undefined has to be tested before the falsy check, which would take a course that is still
    // loading for one that failed.
    if (course === undefined)
      return <ActivityIndicator style={styles.wait} color={Variable.light_oragge} />;
    if (!course)
      return (
        <View style={styles.wait}>
          <Text style={styles.hint}>课程信息加载失败</Text>
          <Button text="重新加载" outlined onPress={this.loadCourse} />
        </View>
      );
    const { goods_id } = this.param.orderParams;
    // A strict comparison, so both ids must have the same type. Without a match there is neither a
    // teacher card nor a contract, but the button to the lessons remains.
    const joined = course.child?.find(({ id }) => id === goods_id);
    return (
      <>
        {joined?.qr_code_tc ? this.renderTeacher(joined) : null}
        {this.renderButtons(joined?.url_e_contract)}
      </>
    );
  }

  private renderTeacher({ qr_code_tc, qr_code_tc_desc }: CourseClass) {
    return (
      <View style={styles.card}>
        <Text style={styles.teacher} numberOfLines={2}>
          {qr_code_tc_desc}
        </Text>
        <Pressable
          style={styles.frame}
          accessibilityLabel="长按保存二维码"
          onLongPress={this.onSave}
        >
          <PosterView ref={this.code} quality={0.9}>
            <CacheImage source={{ uri: qr_code_tc }} style={styles.code} />
          </PosterView>
        </Pressable>
        <Text style={styles.hint}>截图保存到手机，微信扫一扫添加</Text>
      </View>
    );
  }

  /**
   * The buttons share the row by flex: two take half each, and without a contract the remaining
   * one fills it.
   */
  private renderButtons(contract?: string) {
    return (
      <View style={styles.buttons}>
        {contract ? (
          <Button
            text="专属电子合同"
            outlined
            style={styles.button}
            onPress={() => this.naviTo('Browser', { url: contract })}
          />
        ) : null}
        <Button text="开始学习" style={styles.button} onPress={this._study} />
      </View>
    );
  }
}

/**
 * The outer side of the framed QR code. The picture is 18 smaller, for the frame's padding of 8
 * and border of 1 on both sides. On a screen 400 wide, SIDE is 168 and the picture 150.
 */
const SIDE = 0.42 * Variable.wWdith;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  content: { padding: 12, gap: 12, paddingBottom: 40 },
  card: {
    alignItems: 'center',
    padding: 24,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  form: { borderRadius: 12, backgroundColor: Variable.white, overflow: 'hidden' },
  wait: { alignItems: 'center', gap: 16, marginTop: 32 },
  hint: { fontSize: Variable.font14, lineHeight: 22, color: Variable.basalt_grey },
  teacher: {
    fontSize: Variable.font16,
    lineHeight: 24,
    fontWeight: '600',
    textAlign: 'center',
    color: Variable.black_three,
  },
  frame: {
    marginVertical: 16,
    padding: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Variable.light_grey,
  },
  code: { width: SIDE - 18, height: SIDE - 18 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 8 },
  button: { flex: 1 },
});
