import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { openPageLink } from '@/core/outsideLinks';
import { ErrorView } from '@/core/views/ErrorView';
import { os } from '@/platform/system';
import { WebView, type WebViewProps } from '@/platform/WebView';

type Props = Omit<WebViewProps, 'source' | 'userAgent' | 'renderError' | 'onAppLink'> & {
  url: string;
  /** The phone's own user agent in place of the app's, by which the service's pages know the app. */
  plainUserAgent?: boolean;
};

/** A web page as every screen of the app shows it. */
export class WebFrame extends Component<Props> {
  private view = createRef<WebView>();
  private errorView = createRef<View>();
  private hasLoaded = false;

  goBack = (): void => this.view.current?.goBack();
  reload = (): void => {
    this.hasLoaded = false;
    this.view.current?.reload();
  };

  /** False until the first page is there, and while the error view stands in its place. */
  get hasPage(): boolean {
    return this.hasLoaded && !this.errorView.current;
  }

  private renderError = () => (
    <View ref={this.errorView} style={styles.fill}>
      <ErrorView refresh={this.reload} />
    </View>
  );

  override render() {
    const { url, plainUserAgent, ...props } = this.props;
    return (
      <WebView
        {...props}
        ref={this.view}
        source={{ uri: url }}
        userAgent={plainUserAgent ? undefined : `${os} OrleskApp`}
        renderError={this.renderError}
        onAppLink={openPageLink}
        onLoadEnd={() => {
          this.hasLoaded = true;
          props.onLoadEnd?.();
        }}
      />
    );
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
