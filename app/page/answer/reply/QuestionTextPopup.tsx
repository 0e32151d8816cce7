import { plainText } from '@/common/util/plainText';
import { Dialog } from '@/common/widgets/Dialog';

/** The question, for whoever is answering it. */
export class QuestionTextPopup extends Dialog<{ data: string }> {
  override title() {
    return '问题描述';
  }

  override renderBody() {
    return plainText(this.props.data);
  }
}
