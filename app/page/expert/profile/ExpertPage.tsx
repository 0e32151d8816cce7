/*
 * Lays out a scrolling page: a picture, a rounded sheet that overlaps its lower edge and a title
 * bar drawn over both. Subclasses call renderSheet with their own content. Scroll events reach the
 * bar through its ref, and a pull loads the page again by refreshNoLoading, which is handed the
 * list's `done`.
 */
import { createRef, type ReactNode } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';

import { PullRefreshScrollView } from '@/common/widgets/lists/PullRefreshScrollView';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { ExpertListBar } from './ExpertListBar';

/** A white sheet over the lower edge of a picture, under a clear title bar. */
export abstract class ExpertPage<Param extends object, Data> extends Page<Param, Data> {
  static override navigationOptions = Page.NoneNaviHeader();

  /**
   * Null until the bar is mounted, hence the optional call in onScroll.
   */
  private bar = createRef<ExpertListBar>();

  private onRefresh = (done: () => void) => {
    this.refreshNoLoading({}, done);
  };

  /** `ratio` is the height of the picture at a width of 1; `over` stands on it. */
  protected renderSheet(
    picture: ImageSourcePropType,
    ratio: number,
    content: ReactNode,
    over?: ReactNode,
  ) {
    // A ratio of 0.6 at a width of 375 gives a height of 225. The sheet begins 12 above the
    // picture's lower edge and covers that strip, so `over` has to keep clear of it.
    const size = { width: Variable.wWdith, height: Variable.wWdith * ratio };
    return (
      <View style={styles.page}>
        <PullRefreshScrollView
          parent={this}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={(event) => this.bar.current?.follow(event)}
          onRefresh={this.onRefresh}
        >
          <View style={size}>
            <Image source={picture} style={size} />
            {over}
          </View>
          <View style={styles.sheet}>{content}</View>
        </PullRefreshScrollView>
        <ExpertListBar ref={this.bar} parent={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  sheet: {
    marginTop: -12,
    paddingTop: 4,
    paddingBottom: 30,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Variable.white,
  },
});
