import { Component, createRef, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { WebView as SystemWebView, type WebViewMessageEvent } from 'react-native-webview';

import { openAddress } from './appLife';
import { isAppLink, isWebAddress } from './webAddress';

export type WebNavigation = { url: string; title: string; canGoBack: boolean; loading: boolean };

/**
 * A text that a page posted, with the state of the page that posted it. `url` is the true sender's
 * and may be its origin alone, as for a page that is shown inside another: what a page may do can be
 * decided by it.
 */
export type WebMessage = { data: string } & WebNavigation;

export type WebViewProps = {
  /** An http or https address, or a page of the app's own. */
  source: { uri: string } | { html: string };
  userAgent?: string;
  /** Runs in every page as soon as it is there, after its own scripts. */
  startScript?: string;
  /** Lets videos of the page fill the screen. */
  fullScreenVideo?: boolean;
  /** iOS: keeps the page clear of the system's bars. On unless told otherwise. */
  adjustInsets?: boolean;
  /** A spinner until the first page is there. On unless told otherwise. */
  showLoading?: boolean;
  /** What lies behind shows through a page without a background of its own. */
  transparent?: boolean;
  /** iOS: turns phone numbers, addresses and dates of the page into links. */
  detectData?: boolean;
  style?: StyleProp<ViewStyle>;
  onMessage?: (message: WebMessage) => void;
  /** Every step to another page or inside one, and whatever becomes known while a page loads. */
  onNavigation?: (state: WebNavigation) => void;
  onLoadStart?: () => void;
  onLoadEnd?: () => void;
  /** A page leads to a screen of this app. Other links than web addresses, as "tel:…", open in their app. */
  onAppLink?: (link: string, page: string) => void;
  /** Stands in for a page that could not be loaded, until the next `reload`. */
  renderError?: () => ReactElement;
};

export interface WebControls {
  goBack(): void;
  reload(): void;
  injectJavaScript(script: string): void;
}

/** A web page inside the app. Pages post texts with `window.ReactNativeWebView.postMessage(text)`. */
export class WebView extends Component<WebViewProps, { refused: boolean }> implements WebControls {
  /** The server answered with an error; the system's view knows only pages that did not come at all. */
  override state = { refused: false };
  private view = createRef<SystemWebView>();
  private address = '';

  goBack() {
    this.setState({ refused: false });
    this.view.current?.goBack();
  }

  reload() {
    this.setState({ refused: false });
    this.view.current?.reload();
  }

  injectJavaScript(script: string) {
    this.view.current?.injectJavaScript(script);
  }

  override componentDidUpdate({ source }: WebViewProps) {
    const changed = JSON.stringify(source) !== JSON.stringify(this.props.source);
    if (changed && this.state.refused) this.setState({ refused: false });
  }

  private follow = ({ url, title, canGoBack, loading }: WebNavigation) => {
    this.address = url;
    this.props.onNavigation?.({ url, title, canGoBack, loading });
  };

  private receive = ({ nativeEvent }: WebViewMessageEvent) => {
    const { data, url: sender, title, canGoBack, loading } = nativeEvent;
    // Android names the sender by its origin. If that is the page's, the page itself has posted.
    const url = this.address.startsWith(`${sender}/`) ? this.address : sender;
    this.props.onMessage?.({ data, url, title, canGoBack, loading });
  };

  /** The library would ask first whether there is such an app, which systems answer with no for most. */
  private mayLoad = ({ url }: { url: string }) => {
    if (isWebAddress(url) || url.startsWith('about:')) return true;
    if (isAppLink(url)) this.props.onAppLink?.(url, this.address);
    else void openAddress(url);
    return false;
  };

  private renderError = () => (
    <View style={StyleSheet.absoluteFill}>{this.props.renderError?.()}</View>
  );

  override render() {
    const { source, userAgent, startScript, style } = this.props;
    if ('uri' in source && !isWebAddress(source.uri))
      return <View style={[styles.fill, style]}>{this.renderError()}</View>;
    return (
      <View style={[styles.fill, style]}>
        <SystemWebView
          ref={this.view}
          source={source}
          userAgent={userAgent}
          injectedJavaScript={startScript}
          allowsFullscreenVideo={this.props.fullScreenVideo}
          allowsInlineMediaPlayback
          // Secure pages may show insecure pictures, but run no insecure scripts.
          mixedContentMode="compatibility"
          dataDetectorTypes={this.props.detectData ? 'all' : 'none'}
          style={this.props.transparent && styles.transparent}
          decelerationRate="normal"
          showsVerticalScrollIndicator={false}
          contentInsetAdjustmentBehavior={this.props.adjustInsets === false ? 'never' : 'automatic'}
          startInLoadingState={this.props.showLoading ?? true}
          // Links to a new window open in this one.
          setSupportMultipleWindows={false}
          originWhitelist={ALL}
          onShouldStartLoadWithRequest={this.mayLoad}
          onMessage={this.props.onMessage && this.receive}
          onNavigationStateChange={this.follow}
          onLoadProgress={({ nativeEvent }) => this.follow(nativeEvent)}
          onLoadStart={() => this.props.onLoadStart?.()}
          onLoadEnd={() => this.props.onLoadEnd?.()}
          onError={() => undefined}
          onHttpError={() => this.setState({ refused: true })}
          renderError={this.renderError}
        />
        {this.state.refused && this.renderError()}
      </View>
    );
  }
}

const ALL = ['*'];

const styles = StyleSheet.create({
  fill: { flex: 1 },
  transparent: { backgroundColor: 'transparent' },
});
