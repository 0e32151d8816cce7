/*
 * Sends one text to two searches at the same time, parents' questions and expert questions, and
 * shows each part as soon as it has rows. A search builds its own Found with two fresh Hits, which
 * keep the rows of their part. load() is the shared step for the first pages and for the button
 * under a section: it waits for the Hits, then redraws.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { SearchHint } from '@/common/widgets/bars/SearchHint';
import { Button } from '@/common/widgets/parts/Button';
import { Empty } from '@/common/widgets/parts/Empty';
import { Loading } from '@/core/views/Loading';
import { Variable } from '@/design/Variable';
import type { ExpertQuestionRecord } from '@/page/expert/records';
import { ExpertSearchCard } from '@/page/expert/search/ExpertSearchCard';

import type { QaListEntry } from './records';
import { AnswerSearchPage } from './search/AnswerSearchPage';
import { Hits } from './search/Hits';
import { QaSearchItem } from './search/QaSearchItem';

/**
 * One search and its state. The object is changed in place, so a search that ends late marks its
 * own Found and not the one now shown.
 */
type Found = {
  answers: Hits<QaListEntry>;
  experts: Hits<ExpertQuestionRecord>;
  isSearching: boolean;
};

/** Searches what parents have answered, and what the experts have. */
export class AnswerSearchQuestion extends AnswerSearchPage {
  protected readonly placeholder = '搜索你感兴趣的问题';
  private found?: Found;

  /** Replies to an older text end up in hits that nobody draws any more. */
  protected async search(keyword: string) {
    const answers = new Hits<QaListEntry>((page, per) =>
      this.query('/qanda/v1/search', { page, per, keyword }),
    );
    const experts = new Hits<ExpertQuestionRecord>((page, per) =>
      this.query('/expert/v1/search', { page, per, keyword }),
    );
    const found = { answers, experts, isSearching: true };
    this.found = found;
    this._refresh();
    // Both start together and each redraws when it is done, so a fast part appears before a slow
    // one. isSearching falls only after both.
    await Promise.all([this.load(experts), this.load(answers)]);
    found.isSearching = false;
    this._refresh();
  }

  private async load(hits: Hits<unknown>) {
    await hits.load();
    this._refresh();
  }

  protected renderResult() {
    if (this.found) {
      const { answers, experts, isSearching } = this.found;
      // Rows win over the spinner, so a finished part is drawn while the other still loads.
      if (answers.rows.length || experts.rows.length) return this.renderFound(this.found);
      if (isSearching) return <Loading />;
      // Both must report isEmpty before the page says nothing was found. With no rows and only one
      // of them empty, the hint below is shown instead.
      if (answers.isEmpty && experts.isEmpty)
        return <Empty desc="没有找到对应内容" backgroundColor={Variable.background_new} />;
    }
    return <SearchHint text="看看其他家长和专家怎么说" />;
  }

  private renderFound({ answers, experts }: Found) {
    return (
      <ScrollView keyboardShouldPersistTaps="handled">
        {this.renderSection('互助问答相关内容', answers, (entry, place) => (
          <QaSearchItem key={place} parent={this} data={entry} />
        ))}
        {this.renderSection('专家支招相关内容', experts, (question, place) => (
          <ExpertSearchCard key={place} parent={this} data={question} />
        ))}
        <View style={styles.end} />
      </ScrollView>
    );
  }

  /**
   * Draws both parts alike. The pill is chosen by identity with found.experts, so the caller must
   * pass the Hits object itself and not a copy.
   */
  private renderSection<Row>(
    heading: string,
    hits: Hits<Row>,
    renderRow: (row: Row, place: number) => ReactNode,
  ) {
    if (!hits.rows.length) return null;
    // Each section pages on its own: its button loads into its own hits and leaves the other part
    // as it is.
    const load = () => this.load(hits);
    return (
      <View>
        <View style={styles.head}>
          <Text style={styles.heading}>{heading}</Text>
          {hits === this.found?.experts && <Text style={styles.pill}>陪跑营专享</Text>}
        </View>
        {hits.rows.map(renderRow)}
        {hits.hasMore && (
          <Button small outlined text="查看更多" style={styles.more} onPress={load} />
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingTop: 18,
    paddingBottom: 12,
  },
  heading: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  pill: {
    paddingHorizontal: 8,
    lineHeight: 20,
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: '#A06A1F',
    backgroundColor: '#FFF3D1',
  },
  more: { alignSelf: 'center', marginTop: 6, marginBottom: 8 },
  end: { height: 40 },
});
