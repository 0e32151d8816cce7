import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorView } from '@/core/views/ErrorView';
import { Variable } from '@/design/Variable';
import { os } from '@/platform/system';
import { WebView, type WebViewProps } from '@/platform/WebView';

type Props = Omit<WebViewProps, 'source' | 'userAgent' | 'renderError' | 'onProgress'> & {
  url: string;
};

/** A web page as every screen of the app shows it. */
export class WebFrame extends Component<Props, { progress: number }> {
  override state = { progress: 1 };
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

  private follow = (progress: number) => this.setState({ progress });

  private renderError = () => (
    <View ref={this.errorView} style={styles.fill}>
      <ErrorView refresh={this.reload} />
    </View>
  );

  override render() {
    const { url, ...props } = this.props;
    const { progress } = this.state;
    return (
      <View style={styles.fill}>
        <WebView
          {...props}
          ref={this.view}
          source={{ uri: url }}
          userAgent={`${os} OrleskApp`}
          renderError={this.renderError}
          onProgress={this.follow}
          onLoadStart={() => {
            this.follow(0);
            props.onLoadStart?.();
          }}
          onLoadEnd={() => {
            this.hasLoaded = true;
            this.follow(1); // also for a page that didn't come
            props.onLoadEnd?.();
          }}
        />
        {progress < 1 && <View style={[styles.progress, { width: `${10 + 90 * progress}%` }]} />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  progress: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: 2,
    backgroundColor: Variable.light_oragge,
  },
});
