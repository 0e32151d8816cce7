import { Component, createRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { VideoView } from '@/platform/VideoView';

const source = new URLSearchParams(globalThis.location?.search).get('src') ?? '/m/tiny.mp4';

/** The video view with a log of all that it tells. */
export default class Video extends Component {
  override state = { paused: false, rate: 1, log: [] as string[], uri: source };
  private video = createRef<VideoView>();

  private tell = (name: string) => (detail?: unknown) =>
    this.setState(({ log }: { log: string[] }) => ({
      log: [
        ...log,
        `${name} ${detail && typeof detail === 'object' && !('nativeEvent' in detail) ? JSON.stringify(detail) : String(detail ?? '')}`,
      ],
    }));

  override render() {
    const { paused, rate, log, uri } = this.state;
    return (
      <View style={{ flex: 1 }}>
        <VideoView
          ref={this.video}
          source={{ uri }}
          paused={paused}
          rate={rate}
          style={styles.video}
          onLoadStart={this.tell('loadStart')}
          onLoad={this.tell('load')}
          onReady={this.tell('ready')}
          onProgress={this.tell('progress')}
          onSeek={this.tell('seek')}
          onStalled={this.tell('stalled')}
          onResumed={this.tell('resumed')}
          onBuffer={this.tell('buffer')}
          onEnd={() => {
            this.tell('end')();
            this.setState({ paused: true });
          }}
          onError={this.tell('error')}
        />
        <View style={styles.row}>
          {Object.entries({
            pause: () => this.setState({ paused: !this.state.paused }),
            fast: () => this.setState({ rate: 2 }),
            seek: () => this.video.current?.seek(15),
            release: () => this.video.current?.release(),
            other: () => this.setState({ uri: '/m/tiny.m3u8' }),
          }).map(([name, press]) => (
            <Pressable key={name} onPress={press}>
              <Text style={styles.button}>{name}</Text>
            </Pressable>
          ))}
        </View>
        <ScrollView>
          <Text testID="log">{log.join('\n')}</Text>
        </ScrollView>
      </View>
    );
  }
}
const styles = StyleSheet.create({
  video: { height: 219, backgroundColor: 'black' },
  row: { flexDirection: 'row', gap: 12, padding: 8 },
  button: { color: '#ff7e32', fontSize: 16 },
});
