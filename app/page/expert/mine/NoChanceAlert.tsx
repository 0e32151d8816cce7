import { Dialog } from '@/common/widgets/popups/Dialog';

/** Tells that no questions are left, and leads to the colleges instead. */
export class NoChanceAlert extends Dialog {
  private onLearn = () => {
    this.hide();
    this.naviTo('CollegeHome');
  };

  override buttons() {
    return [{ text: '去学习', onPress: this.onLearn }];
  }

  override renderBody() {
    return '您的提问机会已用完哦';
  }
}
