import { createRef } from 'react';
import {
  FlatList,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { PagedPage } from '@/common/widgets/lists/PagedPage';
import { UI } from '@/common/widgets/lists/UI';
import { Empty } from '@/common/widgets/parts/Empty';
import { Analytics } from '@/platform/analytics';
import { onDragEnd } from '@/platform/dragEnd';
import { emit } from '@/platform/events';
import { isAndroid } from '@/platform/system';

import { LectureShare } from '../LectureShare';
import { LiveListItem, ROW_HEIGHT } from '../LiveListItem';
import type { LiveLecture, LiveListData } from '../records';
import { kindAt, offsetOfKind } from '../rules';

type Props = {
  /** A page of the member catalogue, … */
  isEmbedded?: boolean;
  /** … which hears where a drag has left the list. */
  follow?: (offset: number) => void;
  /** Hears the id of the kind that the parent has scrolled to. */
  onReach: (kind: number) => void;
  onChange: (schedule: string) => void;
};

/** The lectures of all kinds, one kind after the other. They come at once. */
export class LiveNew extends PagedPage<LiveLecture, LiveListData, object, Props> {
  protected override useStyle = true;
  /** The kind to go to as soon as there are lectures. */
  private awaited?: number;
  /** The sidebar has moved the list and shows the kind already, … */
  private hasJumped = false;
  /** … which may be too short to come to the top: here the list has stopped. */
  private restsAt?: number;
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
  }

  /** Goes to the first lecture of a kind that the sidebar shows already. */
  goTo(kind: number): void {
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
    const kind = kindAt(this.dataList ?? [], y, ROW_HEIGHT);
    if (kind !== undefined) this.props.onReach(kind);
  };

  private dragging = onDragEnd((offset) => this.props.follow?.(offset));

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
        <LectureShare ref={this.shares} parent={this} page="讲座列表页" />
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
