import { createRef } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';

import { Area } from '@/core/Area';

import { UI } from './UI';

type Props = ScrollViewProps & {
  /** The spinner turns until `done` is called. */
  onRefresh?: (done: () => void) => void;
};

/** A scroll view that reloads its screen when it is pulled down. */
export class PullRefreshScrollView extends Area<Props> {
  private view = createRef<ScrollView>();

  scrollToEnd(): void {
    this.view.current?.scrollToEnd();
  }

  override renderArea() {
    const { onRefresh: _refresh, parent: _parent, ...settings } = this.props;
    return (
      <ScrollView
        {...settings}
        ref={this.view}
        refreshControl={UI.refreshControl(this.param.onRefresh, this)}
      />
    );
  }
}
