/*
 * Lists the first questions of the feed in one card, with a button above it that opens the full
 * list. Each row gets this section as its parent and the same source name.
 */
import { View } from 'react-native';

import { Area } from '@/core/Area';
import { ParentingItem } from '@/page/kit/sections/ParentingItem';

import { cardStyles } from './cardStyles';
import type { SectionProps } from './SectionProps';
import { SectionTitle } from './SectionTitle';

/** What other parents asked about children like theirs. */
export class ParentingTips extends Area<SectionProps> {
  override renderArea() {
    // Takes at most six: eight questions give six rows, four give four. A missing list stays
    // undefined, and the next line treats it like an empty one.
    const questions = this.props.feed.hot_silk?.slice(0, 6);
    if (!questions?.length) return null;
    return (
      <View style={cardStyles.section}>
        <SectionTitle title="育儿锦囊" onPressMore={this.openAll} />
        <View style={cardStyles.card}>
          {questions.map((question, index) => (
            <ParentingItem
              key={question.id}
              parent={this}
              data={question}
              index={index}
              fromPage="首页--育儿锦囊推荐区"
            />
          ))}
        </View>
      </View>
    );
  }

  private openAll = () => this.naviTo('ParentingTip', { fromPage: '首页--育儿锦囊区--查看更多' });
}
