/*
 * Offers deleting or changing the asker's question in a sheet with a title and two buttons but no
 * body.
 */
import { Sheet } from '@/common/widgets/popups/Sheet';

type Props = { onEdit: () => void; onDelete: () => void };

/** What the asker can still do with the question. */
export class MoreModal extends Sheet<Props> {
  /**
   * Returns a press handler that hides the sheet first and then runs the action.
   */
  private after = (act: () => void) => () => {
    this.hide();
    act();
  };

  override title() {
    return '我的提问';
  }

  override buttons() {
    const { onEdit, onDelete } = this.props;
    return [
      { text: '删除问题', outlined: true, onPress: this.after(onDelete) },
      { text: '修改问题', onPress: this.after(onEdit) },
    ];
  }

  override renderBody() {
    return null;
  }
}
