import { Component, type ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type WebNavigation = { url: string; title: string; canGoBack: boolean; loading: boolean };

export type WebViewProps = {
  source: { uri: string } | { html: string; baseUrl?: string };
  userAgent?: string;
  /** Runs in every page before its own scripts. */
  startScript?: string;
  style?: StyleProp<ViewStyle>;
  /** A text that the page posted, with the state of the page that posted it. */
  onMessage?: (message: { data: string } & WebNavigation) => void;
  onNavigation?: (state: WebNavigation) => void;
  /** 0 to 1. */
  onProgress?: (progress: number) => void;
  onLoadEnd?: () => void;
  /** Answers whether an address may be opened here. */
  shouldLoad?: (url: string) => boolean;
  renderError?: () => ReactElement;
};

/** A web page inside the app. Pages post texts with `window.ReactNativeWebView.postMessage(text)`. */
export declare class WebView extends Component<WebViewProps> {
  goBack(): void;
  reload(): void;
  injectJavaScript(script: string): void;
}
