/*
 * Loads the questions page by page and shows them in a list, or a notice while there are none.
 * When a row reports that its care was taken back, the list has its owner drop that record.
 */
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

  override renderPage() {
    if (!this.dataList?.length) return <MsgEmpty text="暂时没有内容哦" />;
    return <CareList parent={this} />;
  }
}

class CareList extends PagedList<AskRecord> {
  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: Variable.background_normal } };
  }

  /**
   * No separator is needed: each row has a top margin of 1, through which the list's background
   * shows as a thin line.
   */
  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<AskRecord>) {
    return <CareQuestionRow parent={this} data={item} onDrop={() => this.owner.drop(item)} />;
  }
}
