/*
 * Plays one short video on a black page without a header. The page is the player's host: it passes
 * on the video and `playsOn` from its params.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Page } from '@/core/Page';

import { RaiseDetailVideo } from './RaiseDetailVideo';
import type { KnowledgeTip, ShortVideoHost } from './records';

/** One short video in full screen; leaving full screen closes the page. */
export class RaiseKnowledgeFullVideo
  extends Page<{ video: KnowledgeTip; playsOn?: boolean }>
  implements ShortVideoHost
{
  static override navigationOptions = Page.NoneNaviHeader();
  protected override readonly neededParams = ['video'];

  fullScreen = true;
  private video = createRef<RaiseDetailVideo>();

  protected override willMount() {
    // A link brings texts, and a text can't be played.
    if (typeof this.param.video !== 'object') this._mergeParam({ video: undefined });
    // Runs after the params are corrected, so the base class already finds a text replaced by
    // `undefined`.
    super.willMount();
  }

  protected override didMount() {
    // The player is asked first what the back key does; while none is mounted the answer is false,
    // and the press isn't used up.
    this.listenBack(() => this.video.current?.onBackAndroid() ?? false);
  }

  override renderPage() {
    const { video, playsOn } = this.param;
    return (
      <View style={styles.page}>
        <RaiseDetailVideo ref={this.video} parent={this} video={video} playsOn={playsOn} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
});
