import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListRow, ViewableChanges } from '@/common/widgets/lists/List';
import { ViewableList } from '@/common/widgets/lists/ViewableList';
import { PortraitOnFocus } from '@/common/widgets/media/PortraitOnFocus';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import type { KnowledgeTip, TipList } from './records';
import { shareProperties } from './rules';
import { TipSharePopup } from './TipSharePopup';
import { VideoItem } from './VideoItem';

type Params = {
  /** The feed begins with this short video. */
  tipID?: number | string;
  time_online?: number | string;
};

const PER_PAGE = 15;

/** Short videos one below the other, of which the first starts by itself. */
export class RaiseVideoHome extends Page<Params, TipList> {
  static override navigationOptions = Page.SubNaviHeader('Orlesk小知识');

  /** No card has been started yet. */
  isFirstLoad = true;
  /** The one that is shared. */
  private newData?: KnowledgeTip;
  private isAsking = false;
  private share = createRef<TipSharePopup>();

  override loadRemoteData() {
    const { tipID, time_online } = this.param;
    const first = tipID ? { id: tipID, time_online: time_online || -1 } : {};
    const asked = { ...first, page: 0, per: PER_PAGE };
    return { req: this.query<TipList>('/column/v1/tips', asked), need: true };
  }

  /** A link to another short video begins the feed anew. */
  override _mergeParam(param: Params = {}): void {
    const { tipID = this.param.tipID } = param;
    this.isFirstLoad ||= String(tipID) !== String(this.param.tipID);
    super._mergeParam(param);
  }

  startsWith(tip: KnowledgeTip): boolean {
    return this.isFirstLoad && this.data.list?.[0] === tip;
  }

  onShare = async (id: number): Promise<void> => {
    if (this.isAsking) return;
    this.isAsking = true;
    const { result, data } = await this.query<KnowledgeTip>('/column/v1/tip', { id });
    this.isAsking = false;
    if (result.error !== 0 || !data || !this.isOnTop()) return;
    this.newData = data;
    Analytics.track('click_share', { ...shareProperties(data), share_content_id: data.id });
    this.share.current?.show(data);
  };

  /** The share sheet tells through which channel the poster goes. */
  _shareChannelSensor(label: string): void {
    if (!this.newData) return;
    Analytics.track('click_share_channel', {
      ...shareProperties(this.newData),
      share_channel_name: label,
    });
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { list } = this.data;
    if (!list?.length) return <Empty desc="空" />;
    return (
      <View style={styles.page}>
        <PortraitOnFocus />
        <RaiseVideoList parent={this} data={list} />
        <TipSharePopup ref={this.share} parent={this} />
      </View>
    );
  }
}

class RaiseVideoList extends ViewableList<KnowledgeTip, { parent: RaiseVideoHome }> {
  override selfProps() {
    const settings = super.selfProps();
    return {
      ...settings,
      // All cards stay: one that is scrolled away keeps its player.
      drawDistance: PER_PAGE * Variable.wHeight,
      // The first card may be gone with the first swipe.
      viewabilityConfig: { ...settings.viewabilityConfig, waitForInteraction: false },
    };
  }

  override onViewableItemsChanged({ changed }: ViewableChanges) {
    const { playingVideo } = VideoItem;
    const isGone = changed.some(
      ({ item, isViewable }) => !isViewable && item === playingVideo?.props.data,
    );
    if (isGone) playingVideo?.onStop();
  }

  override renderRow({ item }: ListRow<KnowledgeTip>) {
    return <VideoItem parent={this.props.parent} data={item} />;
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
});
