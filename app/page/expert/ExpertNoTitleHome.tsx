/*
 * Loads what stands above the experts' answers and mounts the feed that shows both. The feed is
 * drawn even without that data, and it can ask for a reload through onReload. The EXPERT_QUESTION
 * event leads to the same quiet reload.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { tellUserType } from '@/core/userType';
import { Variable } from '@/design/Variable';

import { ExpertQuestionFeed } from './feed/ExpertQuestionFeed';
import type { ExpertTopData } from './records';

type Param = {
  /** The tag to begin with. */
  id?: number | string;
};

/** What experts have answered, as a tab of the questions. */
export class ExpertNoTitleHome extends Page<Param, ExpertTopData | null> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private feed = createRef<ExpertQuestionFeed>();

  protected override didMount() {
    this.listen(Event.EXPERT_QUESTION, this.reload);
  }

  override loadRemoteData() {
    return {
      req: this.query<ExpertTopData>('/expert/v1/top'),
      // Runs with data that may be null, in which case tellUserType gets undefined.
      callback: () => tellUserType(this.data?.user_info?.vip),
    };
  }

  /**
   * The feed has its own content, which super.renew doesn't reach from here, so it is renewed by
   * hand. Its ref is null until it is mounted.
   */
  override renew(param?: Param) {
    super.renew(param);
    this.feed.current?.renew();
  }

  /**
   * An arrow field, as it is handed both to listen and to the feed and must keep its `this`.
   */
  private reload = () => void this.refreshNoLoading();

  /** The answers don't need what stands above them. */
  override renderErr() {
    return this.renderPage();
  }

  override renderPage() {
    return (
      <View style={styles.page}>
        <ExpertQuestionFeed
          ref={this.feed}
          parent={this}
          tag={this.param.id}
          rootData={this.data ?? {}}
          onReload={this.reload}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
