/*
 * Shows an instructor's practice credits as a paged list under a heading. The base page drives the
 * loading: it calls `askPage` for the records and `takePage` as a page comes in, and `renderPage`
 * chooses between the list and a notice by what `dataList` holds.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Variable } from '@/design/Variable';

import type { PracticeCredit } from './records';
import { PracticeCreditItem } from './sections/PracticeCreditItem';

/**
 * Both requests share this path, and `action` tells them apart.
 */
const PATH = '/qanda/checkyear';

/** What an instructor has earned and lost in practice. */
export class AnnualSurvey extends PagedPage<PracticeCredit> {
  static override navigationOptions = PagedPage.SubNaviHeader('指导师实践积分');

  override askPage(page: number, per: number) {
    return this.query<{ list?: PracticeCredit[] }>(PATH, { action: 'list', page, per });
  }

  /**
   * The base class's own handling must stay, so it runs first and the further request follows.
   */
  protected override takePage(page: number): void {
    super.takePage(page);
    this.loadCallback();
  }

  /** The sum is asked for after each page, though nothing of it is shown here. */
  loadCallback(): void {
    // Not awaited, so the list never waits for the answer.
    void this.query(PATH, { action: 'grade' });
  }

  /**
   * A missing `dataList` and an empty one both lead to the notice.
   */
  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <Text style={styles.heading} accessibilityRole="header">
          指导师实践积分记录
        </Text>
        {this.dataList?.length ? this.renderList() : this.renderContent()}
      </View>
    );
  }

  protected renderContent() {
    return <Empty desc="您还没有任何回答" />;
  }

  protected renderList() {
    return <AnnualList parent={this} />;
  }
}

class AnnualList extends PagedList<PracticeCredit> {
  /**
   * An entry without data draws nothing, which spares `PracticeCreditItem` a check.
   */
  override renderRow({ item }: ListRow<PracticeCredit>) {
    return item ? <PracticeCreditItem data={item} /> : null;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 15, backgroundColor: Variable.white },
  heading: {
    marginHorizontal: 15,
    marginBottom: 4,
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_three,
  },
});
