import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { MsgEmpty } from '@/common/widgets/parts/Empty';
import { Variable } from '@/design/Variable';

import { CareQuestionRow } from './CareQuestionRow';
import type { AskRecord } from './records';

type Reply = { list?: AskRecord[] };

/** Other parents' questions that the user cares about. */
export class PersonalCareAnser extends PagedPage<AskRecord> {
  override per = 15;

  override askPage(page: number, per: number) {
    return this.query<Reply>('/qanda/mycare', { page, per });
  }

  /** The question goes at once, not only when the new list is here. */
  dropQuestion = ({ id }: AskRecord): void => {
    this.dataList = this.dataList?.filter((row) => row.id !== id) ?? null;
    this._refresh();
    this.reloadRows();
  };

  override renderPage() {
    if (!this.dataList?.length) return <MsgEmpty text="暂时没有内容哦" />;
    return <CareList parent={this} onDrop={this.dropQuestion} />;
  }
}

class CareList extends PagedList<AskRecord, { onDrop: (question: AskRecord) => void }> {
  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.background_normal } };
  }

  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<AskRecord>) {
    return <CareQuestionRow parent={this} data={item} onDrop={this.props.onDrop} />;
  }
}
