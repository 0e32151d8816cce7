/*
 * Opens a page in the platform's `WebView` and writes what that reports into a `Journal` below it.
 * The events go straight to the journal through its ref, so this component holds no state and
 * doesn't render again for them. The buttons steer the web view through the other ref.
 */
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { WebView } from '@/platform/WebView';

import { Journal } from '../Journal';

/** `&src=` in the gallery's address opens another page. */
const page =
  new URLSearchParams(globalThis.location?.search).get('src') ??
  `${globalThis.location?.origin}/wap/`;

/** The web view with all that it tells. */
export default class Web extends Component {
  private web = createRef<WebView>();
  private journal = createRef<Journal>();
  /**
   * Called while rendering with an event's name, it returns the handler for that event. The
   * journal's ref is read only when the handler runs, as it is still null during the first render;
   * an event without a mounted journal is dropped.
   */
  private tell = (event: string) => (detail?: unknown) => this.journal.current?.add(event, detail);
  private reload = () => this.web.current?.reload();

  override render() {
    return (
      <View style={styles.page}>
        <WebView
          ref={this.web}
          source={{ uri: page }}
          userAgent="android OrleskApp"
          startScript="ReactNativeWebView.postMessage('start-up script in ' + document.title)"
          onMessage={this.tell('message')}
          onNavigation={this.tell('navigation')}
          onLoadStart={this.tell('load start')}
          onLoadEnd={this.tell('load end')}
          renderError={() => <Button small text="Load again" onPress={this.reload} />}
        />
        <View style={styles.buttons}>
          <Button small text="Back" onPress={() => this.web.current?.goBack()} />
          <Button small text="Reload" onPress={this.reload} />
        </View>
        <Journal ref={this.journal} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 8, padding: 12 },
});
