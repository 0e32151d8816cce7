import { createRef } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { Empty } from '@/common/widgets/Empty';
import { PagedPage } from '@/common/widgets/PagedPage';
import { UI } from '@/common/widgets/UI';
import { Analytics } from '@/platform/analytics';
import { onDragEnd } from '@/platform/dragEnd';
import { emit } from '@/platform/events';
import { isAndroid } from '@/platform/system';

import { LectureShare } from '../LectureShare';
import { LiveListItem, ROW_HEIGHT } from '../LiveListItem';
import type { LiveKind, LiveLecture, LiveListData } from '../records';
import { kindAt, offsetOfKind } from '../rules';

type Props = {
  /** A page of the member catalogue, which the list slides up and down. */
  isEmbedded?: boolean;
  onChange: (schedule: string) => void;
};

/** The member catalogue around the list's screen. */
type Catalogue = { _setHide?(isHidden: boolean, source: number): void };
const FROM_LECTURES = 2;

/** The lectures of all kinds, one kind after the other. They come at once. */
export class LiveNew extends PagedPage<LiveLecture, LiveListData, object, Props> {
  protected override useStyle = true;
  /** The kind to go to as soon as there are lectures. */
  private awaited?: number;
  /** The sidebar has moved the list and shows the kind already, … */
  private hasJumped = false;
  /** … which may be too short to come to the top: here the list has stopped. */
  private restsAt?: number;
  private kinds: LiveKind[] = [];
  /** The next drag that ends away from the top slides the catalogue up. */
  private disable1 = true;
  private column = createRef<FlatList<LiveLecture>>();
  private shares = createRef<LectureShare>();

  override askPage() {
    const all = { kind_id: 0, condition: 'delete_pagination' };
    return this.query<LiveListData>('/live/v1/list', all);
  }

  protected override takePage(page: number) {
    super.takePage(page);
    this.props.onChange(this.data?.schedule ?? '');
  }

  protected override didMount() {
    if (!this.props.isEmbedded) this.noticePageRefresh('Home');
    Analytics.track('view_live_list', {});
    this.listenDevice('ActivityKindId', (kind) => this.isOnTop() && this.goTo(kind));
    this.listenDevice('SendTabListData', ({ data }) => {
      this.kinds = data?.list ?? [];
    });
    this.listenDevice('InitVipTab', () => this._setDis(1));
  }

  private goTo(kind: number) {
    const isThere = this.column.current !== null;
    this.awaited = isThere ? undefined : kind;
    const offset = offsetOfKind(this.dataList ?? [], kind, ROW_HEIGHT);
    if (!isThere || offset === undefined) return;
    this.hasJumped = true;
    this.column.current?.scrollToOffset({ offset, animated: false });
  }

  private catchUp = () => {
    if (this.awaited !== undefined) this.goTo(this.awaited);
  };

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { y } = nativeEvent.contentOffset;
    if (this.hasJumped) this.restsAt = y;
    this.hasJumped = false;
    if (y === this.restsAt) return;
    this.restsAt = undefined;
    const id = kindAt(this.dataList ?? [], y, ROW_HEIGHT);
    const kind = this.kinds.find((one) => one.id === id);
    if (kind) emit('ChangeHeadeStatus', kind);
  };

  private _setDis(state: 1 | 2) {
    this.disable1 = state === 1;
  }

  private get catalogue() {
    return this.props.isEmbedded ? (this.parent?.parent as Catalogue | undefined) : undefined;
  }

  private _showOrHide = (offset: number) => {
    if (offset < 1) {
      this._setDis(1);
      this.catalogue?._setHide?.(false, FROM_LECTURES);
    } else if (this.disable1) {
      this._setDis(2);
      this.catalogue?._setHide?.(true, FROM_LECTURES);
    }
  };

  private dragging = onDragEnd(this._showOrHide);

  private reload = (done: () => void) => {
    if (this.props.isEmbedded) {
      if (isAndroid) this.column.current?.scrollToOffset({ offset: 2 });
      emit('LoginRefreshData', Math.random());
    }
    this.refreshNoLoading({}, done);
  };

  private onShare = (id: number) => {
    const lecture = this.dataList?.find((one) => one.id === id);
    if (lecture) void this.shares.current?.share(lecture);
  };

  override renderPage() {
    if (!this.data?.list) return <Empty desc="敬请期待" />;
    return (
      <View style={styles.fill}>
        <FlatList
          ref={this.column}
          data={this.dataList}
          renderItem={this.renderRow}
          keyExtractor={({ id }) => String(id)}
          getItemLayout={placeOf}
          initialNumToRender={5}
          windowSize={5}
          scrollEventThrottle={10}
          showsVerticalScrollIndicator={false}
          refreshControl={UI.refreshControl(this.reload, this)}
          onContentSizeChange={this.catchUp}
          onScroll={this.onScroll}
          {...this.dragging}
        />
        <LectureShare ref={this.shares} page="讲座列表页" />
      </View>
    );
  }

  private renderRow = ({ item }: { item: LiveLecture }) => (
    <LiveListItem parent={this} data={item} vip={this.data.user?.vip} onShare={this.onShare} />
  );
}

const placeOf = (_: unknown, index: number) => ({
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
  index,
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
