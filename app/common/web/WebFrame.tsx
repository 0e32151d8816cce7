import { Component, createRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { openPageLink } from '@/core/outsideLinks';
import { ErrorView } from '@/core/views/ErrorView';
import { os } from '@/platform/system';
import { WebView, type WebViewProps } from '@/platform/WebView';

type Props = Omit<WebViewProps, 'source' | 'userAgent' | 'renderError' | 'onAppLink'> & {
  url: string;
  /** The phone's own user agent in place of the app's, by which the service's pages know the app. */
  plainUserAgent?: boolean;
  /** Drawn until there is a page, which then brings its own. */
  wayBack?: ReactNode;
};

/** A web page as every screen of the app shows it. */
export class WebFrame extends Component<Props, { hasLoaded: boolean; hasFailed: boolean }> {
  override state = { hasLoaded: false, hasFailed: false };
  private view = createRef<WebView>();

  goBack = (): void => this.view.current?.goBack();
  reload = (): void => {
    this.setState({ hasLoaded: false });
    this.view.current?.reload();
  };

  /** False until the first page is there, and while the error view stands in its place. */
  get hasPage(): boolean {
    return this.state.hasLoaded && !this.state.hasFailed;
  }

  private noteError = (view: View | null) => this.setState({ hasFailed: view !== null });

  private renderError = () => (
    <View ref={this.noteError} style={styles.fill}>
      <ErrorView refresh={this.reload} />
    </View>
  );

  override render() {
    const { url, plainUserAgent, wayBack, ...props } = this.props;
    return (
      <>
        <WebView
          {...props}
          ref={this.view}
          source={{ uri: url }}
          userAgent={plainUserAgent ? undefined : `${os} OrleskApp`}
          renderError={this.renderError}
          onAppLink={openPageLink}
          onLoadEnd={() => {
            this.setState({ hasLoaded: true });
            props.onLoadEnd?.();
          }}
        />
        {!this.hasPage && wayBack}
      </>
    );
  }
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
