/*
 * Loads the subjects page by page from "/subject/list" and lists them. The page hands itself to
 * SubjectList as parent, and the list reads the loaded records back through `owner`, turning each
 * into a SubjectItem. Paging is inherited from PagedPage and PagedList; what is set here is the
 * request, its size of five and the look.
 */
import { StyleSheet, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import type { SubjectRecord } from './records';
import { SubjectItem } from './sections/SubjectItem';

type Reply = { list?: SubjectRecord[] };

/** The curated subjects. Only links lead here. */
export class Subject extends PagedPage<SubjectRecord, Reply> {
  static override navigationOptions = Page.SubNaviHeader('精选专题');

  override per = 5;

  override askPage(page: number, per: number) {
    return this.query<Reply>('/subject/list', { page, per });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <SubjectList parent={this} />
      </View>
    );
  }
}

class SubjectList extends PagedList<SubjectRecord> {
  override renderHeader() {
    // A missing and an empty dataList both show the notice; a single record removes it.
    if (this.owner.dataList?.length) return null;
    return <Empty desc="专题正在准备中" backgroundColor={Variable.background_new} />;
  }

  /**
   * No line is needed between rows, as each SubjectItem brings its own bottom margin and hairline
   * borders.
   */
  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<SubjectRecord>) {
    return <SubjectItem parent={this} data={item} />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
