import { createRef } from 'react';
import {
  FlatList,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { UI } from '@/common/widgets/lists/UI';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { onDragEnd } from '@/platform/dragEnd';
import { emit } from '@/platform/events';
import { isAndroid } from '@/platform/system';

import { LegacyPage } from './LegacyPage';
import { PackRow } from './PackRow';
import type { MemberCourseSection, MemberList } from './records';
import {
  BLOCK_HEADER_HEIGHT,
  HEADER_HEIGHT,
  rowsOf,
  sectionAt,
  startsBlock,
  type CatalogueRow,
} from './rules';

type Props = {
  /** The name of the catalogue for the analytics of the packs' pages. */
  fromPage?: string;
  /** What stands above the catalogue is in sight, and with it the way to reload. */
  isShowTip: boolean;
  /** The catalogue belongs to a member tab, which loads anew together with the list. */
  hideTip: boolean;
  /** Hears where a drag has left the list. */
  follow: (offset: number) => void;
  /** Hears of the section that the parent has scrolled to. */
  onSection: (name: string, mainID: number) => void;
};

/** How much of the rows before it stays in sight above a section that was jumped to. */
const ABOVE = isAndroid ? 56 : 0;

/** All course packs for members, class after class. */
export class MemberCourseList extends LegacyPage<Params, MemberList, Props> {
  protected override useStyle = true;
  private _courseListlScroll = createRef<FlatList<CatalogueRow>>();
  private arr: MemberCourseSection[] = [];
  /** The sections with their packs, one below the other. */
  private rows: CatalogueRow[] = [];
  /** The section that is in sight. */
  private location = 0;
  /** It was moved from the sidebar, which needn't hear of the change. */
  private isClickItem = false;
  private awaited?: number;

  override loadRemoteData() {
    return {
      req: this.query<MemberList>('/course/v2/memberList', { main_id: -1 }),
      callback: () => {
        this.arr = this.data?.list ?? [];
        this.rows = rowsOf(this.arr);
      },
    };
  }

  /** Goes to a section that the sidebar shows already; as soon as the packs are there. */
  jumpTo(section: number): void {
    const isThere = this._courseListlScroll.current !== null;
    this.awaited = isThere ? undefined : section;
    const header = this.rows.find((row) => row.section === section);
    if (!isThere || !header) return;
    this.isClickItem = true;
    this.scrollTo(Math.max(0, header.offset - ABOVE));
  }

  private catchUp = () => {
    if (this.awaited !== undefined) this.jumpTo(this.awaited);
  };

  private scrollTo(offset: number) {
    this._courseListlScroll.current?.scrollToOffset({ offset, animated: false });
  }

  private dragging = onDragEnd((offset) => this.props.follow(offset));

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const place = sectionAt(this.rows, nativeEvent.contentOffset.y);
    const section = this.arr[place];
    if (!section || place === this.location) return;
    this.location = place;
    if (!this.isClickItem) this.props.onSection(section.name, section.main_id);
    this.isClickItem = false;
  };

  private reload = (done: () => void) => {
    if (isAndroid) this.scrollTo(0);
    if (this.props.hideTip) emit('LoginRefreshData', Math.random());
    this.refreshNoLoading({}, done);
  };

  override renderPage() {
    if (!this.rows.length) return <View style={styles.list} />;
    return (
      <FlatList
        ref={this._courseListlScroll}
        style={styles.list}
        data={this.rows}
        renderItem={this.renderRow}
        keyExtractor={({ key }) => key}
        getItemLayout={placeOf}
        initialNumToRender={10}
        windowSize={5}
        maxToRenderPerBatch={2}
        updateCellsBatchingPeriod={16}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        refreshControl={UI.refreshControl(this.reload, this, this.props.isShowTip)}
        onContentSizeChange={this.catchUp}
        onScroll={this.onScroll}
        {...this.dragging}
      />
    );
  }

  private renderRow = ({ item: { section, pack } }: { item: CatalogueRow }) =>
    pack ? <PackRow pack={pack} onPress={this.onPress} /> : this.renderHeader(section);

  private onPress = (courseBagId: number) => {
    const { fromPage = '专栏列表页' } = this.props;
    this.naviTo('CourseBagDetail', { courseBagId, fromPage });
  };

  private renderHeader(place: number) {
    const { name, main_name, num } = this.arr[place]!;
    const isBlock = startsBlock(this.arr, place);
    return (
      <View style={[styles.header, isBlock && styles.blockHeader]}>
        {isBlock && this.renderHeaderTitle(main_name, num)}
        <Text style={styles.name} accessibilityRole="header" numberOfLines={1}>
          {name}
        </Text>
      </View>
    );
  }

  private renderHeaderTitle(name: string, total: number) {
    return (
      <View style={styles.block}>
        <Text style={styles.blockName} numberOfLines={1}>
          {name}
        </Text>
        <Text style={styles.learners}>{`${total}人已学习`}</Text>
      </View>
    );
  }
}

const placeOf = (rows: ArrayLike<CatalogueRow> | null | undefined, index: number) => {
  const { height: length, offset } = rows![index]!;
  return { length, offset, index };
};

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Variable.white },
  header: { height: HEADER_HEIGHT, justifyContent: 'flex-end', paddingHorizontal: 12 },
  blockHeader: { height: BLOCK_HEADER_HEIGHT },
  block: {
    height: 42,
    marginBottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: '#FFF8E6',
  },
  blockName: {
    flexShrink: 1,
    fontSize: Variable.font14,
    fontWeight: '600',
    color: Variable.dirt,
  },
  learners: { fontSize: Variable.font12, color: Variable.dirt },
  name: {
    fontSize: Variable.font16,
    lineHeight: 46,
    fontWeight: 'bold',
    color: Variable.black_five,
  },
});
