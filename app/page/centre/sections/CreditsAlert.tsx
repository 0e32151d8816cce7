import { Dialog } from '@/common/widgets/popups/Dialog';

/** The lessons of the whole year stay locked until the exam has a score. */
export class CreditsAlert extends Dialog {
  override title() {
    return '温馨提示';
  }

  override renderBody() {
    return '您好，指导师培训考核成绩公布后，才能解锁全年持续学习哦~';
  }

  override buttons() {
    return [{ text: '知道了', onPress: () => this.hide() }];
  }
}
