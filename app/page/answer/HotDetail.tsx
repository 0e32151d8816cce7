/*
 * Shows the questions of one tag under a banner with the tag's picture. The tagID parameter goes
 * into each page request, and the reply brings the picture along in data.tag.
 */
import { StyleSheet, View } from 'react-native';

import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';

import { AskButton } from './feed/AskButton';
import { QuestionList } from './feed/QuestionList';
import type { QaFeedPage, QaListEntry } from './records';
import { questionID } from './rules';

/** The questions under a tag that is much asked about. */
export class HotDetail extends PagedPage<QaListEntry, QaFeedPage, { tagID?: number | string }> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * askPage() reads tagID from the parameters, so the page depends on its being given.
   */
  protected override readonly neededParams = ['tagID'];

  protected override idOf = questionID;

  override askPage(page: number, per: number) {
    return this.query<QaFeedPage>('/qanda/home', { page, per, tag_id: this.param.tagID });
  }

  /**
   * There is no navigation header, so the page lays its own BackButton over the banner. Until data
   * arrives the picture has no uri, but the banner keeps its height.
   */
  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <View style={styles.banner}>
          <CacheImage source={{ uri: this.data?.tag?.img }} style={styles.picture} />
          <View style={styles.back}>
            <BackButton color={Variable.black_two} />
          </View>
        </View>
        {this.dataList?.length ? <QuestionList parent={this} /> : <Empty desc="暂无提问" />}
        <AskButton parent={this} />
      </View>
    );
  }
}

/**
 * The banner keeps its ratio on any width: 750 wide gives 750 * 124 / 375 = 248.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  banner: { width: Variable.wWdith, height: (Variable.wWdith * 124) / 375 },
  picture: { flex: 1 },
  back: { position: 'absolute', top: Variable.barHeight, left: 0 },
});
