/*
 * Shows a sample answer for one written question in a dialog. The caller names the question by its
 * number in show, and renderBody looks up the text.
 */
import { Dialog } from '@/common/widgets/popups/Dialog';

/** Answers that other parents could have given, by question. */
const EXAMPLES: Record<number, string | undefined> = {
  7: '上周三晚上八点，我让儿子去洗澡。他说“好”，走到客厅看见积木，就坐下来搭起了车库。我催了一遍，他说“马上”，眼睛又转到了电视上。过了十分钟我再去叫，他只脱了一只袜子，还在给小汽车排队。爸爸说“再看一会儿没关系”，我更着急了，关掉电视，大声说今天不洗就别睡觉。他把积木推倒，哭着跑回房间锁了门。快十点的时候他睡着了，澡没有洗，我一个人坐在客厅里，又生气又后悔，不知道明天怎么办……',
  8: '孩子在客厅的书桌前写作业，桌上只有本子和铅笔盒。奶奶打开电视以后，他看了两眼，就抱着作业本去了卧室，趴在床上接着写……',
  9: '在小区的滑梯旁边，孩子正排着队。一个不认识的大哥哥跑过来，把他推到一边，自己先滑了下去，旁边的大人没有说话……',
  10: '孩子被推开以后，愣了一下，眼圈红了，他又难过又害怕，不敢再去排队。妈妈看在眼里，很心疼他，也在想要不要过去帮他说一句话……',
};

/** How an answer may read. */
export class ExampleModal extends Dialog {
  /**
   * Has no entry at 0, so the body stays empty until show sets a number.
   */
  private question = 0;

  override show(question: number): void {
    this.question = question;
    this._refresh();
    super.show();
  }

  override title() {
    return '示例';
  }

  override renderBody() {
    return EXAMPLES[this.question] ?? '';
  }
}
