/*
 * Puts a video, a sound, a PDF and the screen's orientation and brightness on gallery pages with
 * buttons that drive them. The video and sound pages write what their player reports into a
 * Journal through a ref, so the log grows without the page's own state changing. Titles mapped to
 * actions become the buttons, and a press runs the closure made at the last render. The sound and
 * screen pages hold things outside React and let go of them when they unmount.
 */
import { Component, createRef } from 'react';
import { Button, ScrollView, StyleSheet, Text, View } from 'react-native';

import { loadAudio, type AudioPlayer } from '@/platform/audio';
import { PdfView } from '@/platform/PdfView';
import * as screen from '@/platform/screen';
import { VideoView } from '@/platform/VideoView';

import { Journal } from '../Journal';

/** `&src=` in the gallery's address plays another video. */
const video =
  new URLSearchParams(globalThis.location?.search).get('src') ?? '/media/files/clip.mp4';

/** The video view with all that it tells. */
export default class Video extends Component {
  /**
   * Pausing and speed go down to the view as props, whereas seeking and releasing are calls on its
   * ref.
   */
  override state = { paused: false, rate: 1 };
  private video = createRef<VideoView>();
  private journal = createRef<Journal>();
  /**
   * The outer call runs during render and fixes the event's name; the inner one runs when the
   * event comes and looks the journal up only then. An event that finds no mounted journal is
   * dropped.
   */
  private tell = (event: string) => (detail?: unknown) => this.journal.current?.add(event, detail);

  override render() {
    const { paused, rate } = this.state;
    return (
      <View style={styles.page}>
        <VideoView
          ref={this.video}
          source={{ uri: video }}
          paused={paused}
          rate={rate}
          style={styles.video}
          onLoadStart={this.tell('load start')}
          onLoad={this.tell('load')}
          onReady={this.tell('ready')}
          onProgress={this.tell('progress')}
          onSeek={this.tell('seek')}
          onStalled={this.tell('stalled')}
          onResumed={this.tell('resumed')}
          onEnd={this.tell('end')}
          onError={this.tell('error')}
        />
        <Buttons
          actions={{
            // The title is computed from the state, so a press turns Pause into Play. As the title
            // is also the key in Buttons, React mounts a new button instead of relabelling the old
            // one.
            [paused ? 'Play' : 'Pause']: () => this.setState({ paused: !paused }),
            'Twice as fast': () => this.setState({ rate: 2 }),
            'Near the end': () => this.video.current?.seek(36),
            Release: () => this.video.current?.release(),
          }}
        />
        <Journal ref={this.journal} />
      </View>
    );
  }
}

export class Sound extends Component {
  private player?: AudioPlayer;
  private journal = createRef<Journal>();

  /**
   * The outer call takes the address at render and returns the press handler. The player held so
   * far is released before the next load begins.
   */
  private load = (address: string) => () => {
    this.player?.release();
    // Both handlers go to one then, so the second hears only of a failed load and not of an error
    // thrown by the first.
    loadAudio(address).then(
      (player) => {
        this.player = player;
        player.onEnd(() => this.journal.current?.add('end'));
        this.journal.current?.add('loaded', player.duration());
      },
      (error: Error) => this.journal.current?.add('failed', error.message),
    );
  };

  override componentWillUnmount() {
    this.player?.release();
  }

  override render() {
    return (
      <View style={styles.page}>
        <Buttons
          actions={{
            Load: this.load('/media/files/melody.m4a'),
            'Load a missing one': this.load('/media/files/missing.m4a'),
            // Before a load has succeeded there is no player, and the press does nothing.
            Play: () => this.player?.play(),
            Pause: () => this.player?.pause(),
            'Near the end': () => this.player?.seek(this.player.duration() - 1),
            // Without a player an entry is still written, with undefined as its detail.
            Position: () => this.journal.current?.add('position', this.player?.position()),
          }}
        />
        <Journal ref={this.journal} />
      </View>
    );
  }
}

export const Document = () => (
  <PdfView uri={`${globalThis.location?.origin}/media/worksheet.pdf`} style={styles.page} />
);

/** In the browser only what stands around this page can turn it. */
export class Screen extends Component {
  override state = { orientation: screen.getOrientation() };
  /**
   * Subscribing returns the function that ends the subscription, kept here for the unmount.
   */
  private stop = screen.onOrientation((orientation) => this.setState({ orientation }));

  /**
   * Ends the subscription so that no later turn sets state on a page that is gone, and undoes the
   * brightness that Dark or Bright may have set.
   */
  override componentWillUnmount() {
    this.stop();
    screen.restoreBrightness();
  }

  override render() {
    return (
      <ScrollView>
        <Text style={styles.text}>{this.state.orientation}</Text>
        <Buttons
          actions={{
            Landscape: () => screen.lockOrientation('landscape'),
            Portrait: () => screen.lockOrientation('portrait'),
            'Any side': screen.unlockOrientation,
            Dark: () => screen.setBrightness(0),
            Bright: () => screen.setBrightness(1),
          }}
        />
      </ScrollView>
    );
  }
}

/**
 * Titles double as React keys; being keys of one object, they can't repeat.
 */
const Buttons = ({ actions }: { actions: Record<string, () => void> }) => (
  <View style={styles.buttons}>
    {Object.entries(actions).map(([title, press]) => (
      <Button key={title} title={title} onPress={press} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  video: { height: 219, backgroundColor: 'black' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12 },
  text: { padding: 12 },
});
