/*
 * Shows the recommended articles in pages of five. askPage() requests one page, rowsOf() takes the
 * rows out of the reply, and renderPage() hands the page to ArticleLists, which draws each row as
 * a HomeArticle.
 */
import { StyleSheet, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import type { ArticleEntry } from './records';
import { HomeArticle } from './sections/HomeArticle';

type Reply = { articles?: ArticleEntry[] };

/** All articles that the service recommends to parents. */
export class ArticleList extends PagedPage<ArticleEntry, Reply> {
  static override navigationOptions = Page.SubNaviHeader('全部推荐文章');

  override per = 5;

  override askPage(page: number, per: number) {
    return this.query<Reply>('/article/list', { page, per });
  }

  /**
   * Without a reply or without articles in it this gives undefined instead of throwing.
   */
  override rowsOf(reply: Reply | undefined) {
    return reply?.articles;
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // A list that is missing and one that is empty both end here, so ArticleLists is mounted only
    // with rows to draw.
    if (!this.dataList?.length) return <Empty desc="暂无文章" />;
    return (
      <View style={styles.page}>
        <ArticleLists parent={this} />
      </View>
    );
  }
}

class ArticleLists extends PagedList<ArticleEntry> {
  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<ArticleEntry>) {
    return <HomeArticle parent={this} data={item} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
});
