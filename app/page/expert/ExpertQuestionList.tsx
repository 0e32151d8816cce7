/*
 * Lists the answers of one expert page by page under a title bar with the expert's name. The page
 * asks for the rows and keeps the last reply, from which the total goes down to the list as
 * `count`. Each entry is turned into a question by `asQuestion`, so that the card of the feed can
 * draw it.
 */
import { StyleSheet, Text, View } from 'react-native';

import { PlainTitleBar } from '@/common/widgets/bars/PlainTitleBar';
import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { ExpertQuestionCard } from './feed/ExpertQuestionCard';
import type { ExpertAnswerEntry } from './records';
import { asQuestion } from './rules';

type Answers = { num?: number; list?: ExpertAnswerEntry[] };

/** All that one expert has answered. */
export class ExpertQuestionList extends PagedPage<
  ExpertAnswerEntry,
  Answers,
  { id: number | string }
> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['id'];

  override askPage(page: number, per: number) {
    return this.query<Answers>('/expert/v1/expertAns', { id: this.param.id, page, per });
  }

  /**
   * The name comes from the first entry that has an `ans`: if the first row lacks one and the
   * second has it, the second names the page. Until rows arrive, or if none has an `ans`, the
   * title is an empty string.
   */
  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <PlainTitleBar title={this.dataList?.find(({ ans }) => ans)?.ans.name ?? ''} />
        {this.dataList?.length ? (
          <ExpertAnswerList parent={this} count={this.data?.num ?? 0} />
        ) : (
          <Empty desc="还没有回答过问题" />
        )}
      </View>
    );
  }
}

class ExpertAnswerList extends PagedList<ExpertAnswerEntry, { count: number }> {
  override renderSeparator() {
    return null;
  }

  /**
   * The number is the service's `num`, not the count of rows loaded so far, so it needn't grow
   * while scrolling.
   */
  override renderHeader() {
    return <Text style={styles.count}>{`共${this.props.count}回答`}</Text>;
  }

  override renderRow({ item }: ListRow<ExpertAnswerEntry>) {
    return <ExpertQuestionCard parent={this} data={asQuestion(item)} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  count: { padding: 16, fontSize: Variable.font13, color: Variable.warm_grey },
});
