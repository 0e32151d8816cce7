/*
 * A dialog with fixed text about the times of day, without a header and with one button that hides
 * it.
 */
import { Dialog } from '@/common/widgets/popups/Dialog';

/** What morning, afternoon and evening mean. */
export class PeriodAlert extends Dialog {
  override title() {
    return '时段提示';
  }

  override renderHeader() {
    return null;
  }

  override buttons() {
    return [{ text: '我知道了', onPress: () => this.hide() }];
  }

  override renderBody() {
    return '上午：指的是早8点到中午12点\n下午：指的是下午1点到晚上7点\n晚上：指的是晚上7点之后';
  }
}
