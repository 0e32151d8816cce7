/*
 * Shows one topic's kits as a list under a header, with a dialog that narrows them by age. The
 * inherited paging takes the rows, while takePage also fetches the topic record that the header
 * needs. The header's button opens the picker with the present choice, and a confirmed set comes
 * back through _confirm to choose. A param for another topic clears topicData, choice and
 * shownChoice before it is merged.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { emit } from '@/platform/events';

import { ChosenKits } from './ChosenKits';
import type { KitQuestion, KitTopic } from './records';
import { agesText } from './rules';
import { AgePicker } from './sections/AgePicker';
import { KitTopicHeader } from './sections/KitTopicHeader';
import { ParentingItem } from './sections/ParentingItem';

type Param = { tid?: number | string; name?: string; fromPage?: string };

/** The kits of one topic, for children of any age or of those that the parent picks. */
export class Question extends ChosenKits<ReadonlySet<number>, Param> {
  static override navigationOptions = Page.SubNaviHeader('育儿话题');

  protected override readonly neededParams = ['tid'];
  topicData?: KitTopic;
  /** Ages; none for all. */
  choice: ReadonlySet<number> = new Set();
  private picker = createRef<AgePicker>();

  protected override didMount() {
    const { tid, name, fromPage = '' } = this.param;
    Analytics.track('view_parenting_kits_page', {
      kits_id: tid,
      kits_name: name,
      kits_question_list_source_page: fromPage,
    });
    // ParentingTipHeader answers this event by adding one to the topic's views. Leaving within 200
    // ms clears the timer, so such a short visit isn't counted there.
    const telling = setTimeout(() => emit('ViewNums', tid), 200);
    this.whenLeaving(() => clearTimeout(telling));
  }

  /** The open screen may be asked for another topic: nothing of the last one stays. */
  override _mergeParam(param: Partial<Param> = {}) {
    if (this.namesOther(param)) {
      this.topicData = undefined;
      this.choice = new Set();
      this.shownChoice = undefined;
    }
    super._mergeParam(param);
  }

  /**
   * Ages 3 and 1 are sent as '1,3', whatever order they were picked in; an empty set is sent as an
   * empty text.
   */
  protected paramsOf(ages: ReadonlySet<number>) {
    return { topic_id: this.param.tid, age: agesText(ages) };
  }

  /**
   * A topic request that failed leaves topicData unset, so the next page taken asks again; once it
   * is set, further pages don't.
   */
  protected override takePage(page: number) {
    super.takePage(page);
    if (!this.topicData) void this.loadTopic();
  }

  private async loadTopic() {
    const params = { topic_id: this.param.tid };
    const { result, data } = await this.query<{ topic?: KitTopic }>(
      '/column/v1/silk_topic_info',
      params,
    );
    if (result?.error !== 0) return;
    this.topicData = data?.topic;
    this._refresh();
  }

  /**
   * The picker works on a copy of this set, so cancelling leaves the choice as it was.
   */
  _showModal = (): void => this.picker.current?.show(this.choice);

  private _confirm = (ages: ReadonlySet<number>) => this.choose(ages);

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <KitQuestionList parent={this} topic={this.topicData} />
        <AgePicker ref={this.picker} parent={this} onConfirm={this._confirm} />
      </View>
    );
  }
}

class KitQuestionList extends PagedList<KitQuestion, { parent: Question; topic?: KitTopic }> {
  override renderHeader() {
    const { topic } = this.props;
    // Until the topic has arrived there is no header, and so no way to the picker.
    return topic && <KitTopicHeader topicData={topic} onChooseAge={this.owner._showModal} />;
  }

  override renderSeparator() {
    // The cards bring their own gap: hideLine gives each a bottom margin.
    return null;
  }

  protected override renderEnd() {
    return this.owner.dataList?.length ? (
      super.renderEnd()
    ) : (
      <Empty desc="暂无锦囊" backgroundColor={Variable.background_new} />
    );
  }

  override renderRow({ item }: ListRow<KitQuestion>) {
    return (
      <ParentingItem
        parent={this}
        data={item}
        hideLine
        fromPage="育儿锦囊主页--热门话题--话题列表页--问题列表页"
      />
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
