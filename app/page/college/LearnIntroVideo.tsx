/*
 * Hosts the film player and asks it to change its screen mode as soon as the page has mounted. The
 * player gets this page as its parent, and the page leaves room for the status bar whenever
 * fullScreen is false.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import type { PlayerHost } from '@/page/player/PlayerHost';

import { IntroVideo } from './IntroVideo';

/** Tells parents in a film which abilities matter at an age. */
export class LearnIntroVideo extends Page<{ videoId: number | string }> implements PlayerHost {
  static override navigationOptions = Page.NoneNaviHeader();
  protected override readonly neededParams = ['videoId'];

  fullScreen = false;
  private video = createRef<IntroVideo>();

  protected override didMount() {
    this.video.current?.changeScreen();
  }

  /**
   * Both header calls just redraw, which is enough to bring the top padding in line with
   * fullScreen.
   */
  showHeader(): void {
    this._refresh();
  }

  hideHeader(): void {
    this._refresh();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // The id also serves as key: IntroVideo builds its address in the constructor, so another film
    // needs a new player.
    const { videoId } = this.param;
    return (
      <View style={[styles.page, !this.fullScreen && styles.underStatusBar]}>
        <IntroVideo key={videoId} ref={this.video} parent={this} videoId={videoId} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  underStatusBar: { paddingTop: Variable.barHeight },
});
