import { Component, createRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { WebView } from '@/platform/WebView';

const source =
  new URLSearchParams(globalThis.location?.search).get('src') ??
  `${globalThis.location?.origin}/m/w1.html`;

export default class Web extends Component {
  override state = { log: [] as string[] };
  private web = createRef<WebView>();
  private tell = (name: string) => (detail?: unknown) =>
    this.setState(({ log }: { log: string[] }) => ({
      log: [...log, `${name} ${JSON.stringify(detail ?? '')}`],
    }));

  override render() {
    return (
      <View style={{ flex: 1 }}>
        <WebView
          ref={this.web}
          source={source.startsWith('<') ? { html: source } : { uri: source }}
          userAgent="android OrleskApp"
          startScript="window.ReactNativeWebView.postMessage('start ' + document.title); true"
          style={{ flexGrow: 0, flexShrink: 0, flexBasis: 400 }}
          onMessage={this.tell('message')}
          onNavigation={this.tell('navigation')}
          onLoadStart={this.tell('loadStart')}
          onLoadEnd={this.tell('loadEnd')}
          onProgress={this.tell('progress')}
          renderError={() => (
            <Pressable onPress={() => this.web.current?.reload()}>
              <Text>点击重新加载</Text>
            </Pressable>
          )}
        />
        <View style={styles.row}>
          {Object.entries({
            back: () => this.web.current?.goBack(),
            reload: () => this.web.current?.reload(),
            inject: () => this.web.current?.injectJavaScript('document.body.append("injected")'),
          }).map(([name, press]) => (
            <Pressable key={name} onPress={press}>
              <Text style={styles.button}>{name}</Text>
            </Pressable>
          ))}
        </View>
        <ScrollView>
          <Text testID="log">{this.state.log.join('\n')}</Text>
        </ScrollView>
      </View>
    );
  }
}
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 8 },
  button: { color: '#ff7e32', fontSize: 16 },
});
