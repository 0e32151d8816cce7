/*
 * Loads the gift courses and lists them under a picture, with a title bar that changes as the list
 * is scrolled. GiftLists passes its scroll and pull-down events up to GiftList, which reaches the
 * bar and the rules through refs.
 */
import { createRef } from 'react';
import {
  Image,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import type { CourseEntry } from '@/common/util/courseEntry';
import { Course } from '@/common/widgets/lists/Course';
import { List, type ListRow } from '@/common/widgets/lists/List';
import type { Done } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { GiftListBar, MOST } from './gift/GiftListBar';
import { GiftRules } from './gift/GiftRules';
import type { GiftCourses } from './records';

type Param = {
  /** Keeps the title bar clear. */
  playing?: unknown;
};

/** Courses that are free for whoever brings a friend, and for the friend. */
export class GiftList extends Page<Param, GiftCourses | undefined> {
  static override navigationOptions = Page.NoneNaviHeader();

  private bar = createRef<GiftListBar>();
  private rules = createRef<GiftRules>();

  override loadRemoteData() {
    return { req: this.query<GiftCourses>('/newcourse/gift') };
  }

  /**
   * The opacity grows with the offset and stops at MOST: 36.5 points give 0.5, unless MOST is
   * lower. With playing set it stays 0. The value goes straight to the bar, so this method doesn't
   * redraw the list on each event.
   */
  onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    const opacityNum = this.param.playing ? 0 : Math.min(nativeEvent.contentOffset.y / 73, MOST);
    this.bar.current?.refresh({ opacityNum });
  }

  onShowRules = (): void => {
    GA.event(GA.CATE_GIFT, 'ClickActivityInstructions');
    this.rules.current?.show();
  };

  /**
   * Missing data, a missing gift list and an empty one are treated alike: the empty view is shown
   * and the bar is told to be plain.
   */
  override renderPage() {
    this.statusBarLight();
    const gift = this.data?.gift;
    return (
      <View style={styles.page}>
        {gift?.length ? <GiftLists parent={this} data={gift} /> : <Empty desc="暂无赠课" />}
        <GiftListBar
          ref={this.bar}
          parent={this}
          isPlain={!gift?.length}
          onShowRules={this.onShowRules}
        />
        <GiftRules ref={this.rules} parent={this} />
      </View>
    );
  }
}

class GiftLists extends List<CourseEntry, { parent: GiftList }> {
  override renderHeader() {
    return <Image source={Images.giving_background} style={styles.header} />;
  }

  override onScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    this.props.parent.onScroll(event);
  }

  /**
   * Only a function is passed on as the callback; with anything else the refresh runs without one.
   */
  override onDropRefresh(done: Done) {
    this.props.parent.refreshNoLoading({}, typeof done === 'function' ? done : undefined);
  }

  override renderRow({ item }: ListRow<CourseEntry>) {
    return <Course parent={this} isGift data={item} />;
  }
}

/**
 * The shorter side, so a start in landscape gives the same picture size. It is worked out once,
 * when the module loads: a width of 375 makes the header 220 high.
 */
const WIDTH = Math.min(Variable.wWdith, Variable.wHeight);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  header: { width: WIDTH, height: (WIDTH * 44) / 75 },
});
