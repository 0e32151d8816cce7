/*
 * Loads the series in one request and shows its introduction followed by the list of episodes.
 * Either part may be absent from the data, and the other is still drawn. The title bar lies
 * outside the scroll view and starts transparent; scrolling changes its opacity through a ref,
 * without drawing the page and its episodes again.
 */
import { createRef } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { ColumnItem } from './series/ColumnItem';
import { ColumnStickyBar } from './series/ColumnStickyBar';
import type { ColumnHomeData } from './series/records';

/** Scrolled so far, the bar would be opaque. */
const FADE_WAY = 73;

/** The free video series and its episodes. */
export class ColumnHome extends Page<object, ColumnHomeData> {
  static override navigationOptions = Page.NoneNaviHeader();

  private bar = createRef<ColumnStickyBar>();

  override loadRemoteData() {
    return { req: this.query<ColumnHomeData>('/column/home'), need: true };
  }

  private onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // An offset of 36.5 gives 0.5, one of -20 gives 0, and from about 69 on the value stays at
    // 0.95, so the bar never becomes fully opaque.
    const opacityNum = Math.min(Math.max(nativeEvent.contentOffset.y / FADE_WAY, 0), 0.95);
    this.bar.current?.refresh({ opacityNum });
  };

  /**
   * The episode block is chosen with a ternary because a bare length of 0 would be rendered as
   * text outside a Text, which React Native rejects. Each episode but the last has a hairline: of
   * three, indexes 0 and 1 pass the test against 2.
   */
  override renderPage() {
    this.statusBarLight();
    const { column } = this.data;
    return (
      <View style={styles.page}>
        <ScrollView scrollEventThrottle={16} onScroll={this.onScroll}>
          {this.renderInfo()}
          {column?.length ? (
            <View style={styles.block}>
              <Text style={styles.title}>选集</Text>
              {column.map((episode, index) => (
                <ColumnItem
                  key={episode.id}
                  parent={this}
                  data={episode}
                  showHairline={index < column.length - 1}
                />
              ))}
            </View>
          ) : null}
        </ScrollView>
        <ColumnStickyBar ref={this.bar} parent={this} title="成长的烦恼" opacityNum={0} />
      </View>
    );
  }

  private renderInfo() {
    const { info } = this.data;
    // Without info both the banner and the introduction are left out, and the list moves up to the
    // top.
    if (!info) return null;
    const { banner, desc, count, total_view_num } = info;
    return (
      <>
        <CacheImage source={{ uri: banner }} style={styles.banner} />
        <View style={[styles.block, styles.info]}>
          <Text style={styles.title}>介绍</Text>
          <Text style={styles.desc}>{desc}</Text>
          <Text style={styles.counts}>{`${count}个节目 · 共${total_view_num}次观看`}</Text>
        </View>
      </>
    );
  }
}

/**
 * Read once when the module loads, so the banner keeps this size afterwards. Its height is 44/75
 * of the width: a width of 375 gives 220.
 */
const width = Variable.wWdith;

/**
 * The introduction combines block and info in that order, so info's zero border width takes away
 * the hairline that block sets.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_normal },
  banner: { width, height: (width * 44) / 75 },
  block: {
    paddingHorizontal: 16,
    paddingTop: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Variable.light_grey,
    backgroundColor: Variable.white,
  },
  info: { marginBottom: 10, paddingBottom: 16, borderTopWidth: 0 },
  title: { fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  desc: {
    marginTop: 10,
    fontSize: Variable.font14,
    lineHeight: 24,
    color: Variable.black_five,
  },
  counts: {
    marginTop: 10,
    fontSize: Variable.font14,
    fontWeight: '300',
    color: Variable.basalt_grey,
  },
});
