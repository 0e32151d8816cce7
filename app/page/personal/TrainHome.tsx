/*
 * Loads two lists of camps and shows them as one column of cards that can be pulled to refresh, or
 * a notice when both are empty.
 */
import { StyleSheet } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';

import { CampCard } from './service/CampCard';
import type { CampHome } from './service/records';

/** The training camps for parents: those that run, then those that have ended. */
export class TrainHome extends Page<Params, CampHome> {
  static override navigationOptions = Page.SubNaviHeader('父母训练营');

  override loadRemoteData() {
    return { req: this.query<CampHome>('/camp/home'), need: true };
  }

  private onPullRefresh = (done: () => void) => this.refreshNoLoading({}, done);

  override renderPage() {
    this.statusBarBlackWhite();
    // A missing list counts as empty. Two running and three ended camps give five cards, of which
    // the one at index 4 is marked last. The ids serve as keys, so they must be unique across both
    // lists.
    const camps = [...(this.data.going ?? []), ...(this.data.gone ?? [])];
    return (
      <PullRefreshScrollView style={styles.page} onRefresh={this.onPullRefresh}>
        {!camps.length && <Empty desc="暂无训练营" />}
        {camps.map((camp, index) => (
          <CampCard key={camp.id} parent={this} data={camp} isLast={index === camps.length - 1} />
        ))}
      </PullRefreshScrollView>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.white } });
