/*
 * Keeps the id of one note from `show` until the answer, then closes and hands it to `delMsg`.
 */
import { Dialog } from '@/common/widgets/Dialog';

import type { StudyFeelNote } from './records';

type Id = StudyFeelNote['id'];

/** Asks before a note is deleted. */
export class StudyFeelDeleteModal extends Dialog<{ delMsg: (id: Id) => unknown }> {
  private id?: Id;

  override selfProps() {
    return { ...super.selfProps(), backdropPressToClose: false };
  }

  override show(id: Id): void {
    this.id = id;
    super.show();
  }

  /**
   * The id is set by `show`, which must come first; the `!` relies on that.
   */
  private onDelete = () => {
    this.hide();
    return this.props.delMsg(this.id!);
  };

  override buttons() {
    return [
      { text: '取消', outlined: true, onPress: () => this.hide() },
      { text: '确认', onPress: this.onDelete },
    ];
  }

  override renderBody() {
    return '确定要删除您的学后感受吗？';
  }
}
