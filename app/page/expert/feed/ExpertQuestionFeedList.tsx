/*
 * Draws the feed: the experts, the age button and the tag bar as the header, then a card for each
 * question. It keeps no choice of its own. Age and tag are read from the owner's `choice`, and a
 * press hands the owner a new one through `choose`, which fetches the rows again. The tags on
 * offer follow from the root data and the chosen age group.
 */
import { StyleSheet, Text, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { AgeButton } from '@/common/widgets/parts/AgeButton';
import { Empty } from '@/common/widgets/parts/Empty';
import { ChoiceBar } from '@/common/widgets/tabs/ChoiceBar';
import { Variable } from '@/design/Variable';

import type { ExpertQuestionRecord, ExpertTopData } from '../records';
import { tagsFor } from '../rules';
import { ExpertGroup } from './ExpertGroup';
import { ExpertQuestionCard } from './ExpertQuestionCard';
import type { ExpertQuestionFeed } from './ExpertQuestionFeed';

/** The questions under the experts and the choice of age and tag. */
export class ExpertQuestionFeedList extends PagedList<
  ExpertQuestionRecord,
  { parent: ExpertQuestionFeed; rootData: ExpertTopData }
> {
  /**
   * Worked out at each reading, so it follows the owner's choice without being kept in step by
   * hand.
   */
  private get tags() {
    return tagsFor(this.props.rootData, this.owner.choice.selectYeart);
  }

  /**
   * Undefined when no tag of this age group has the chosen id. Ids are converted, since `groupID`
   * is a number.
   */
  private get checkTag() {
    return this.tags.find(({ id }) => Number(id) === this.owner.choice.groupID);
  }

  /**
   * Switches between groups 1 and 2; anything other than 1 leads to 1. The tag goes back to 0,
   * because the tags differ by age group and the old one may not be among them.
   */
  private onToggleAge = () => {
    const { selectYeart } = this.owner.choice;
    this.owner.choose({ selectYeart: selectYeart === 1 ? 2 : 1, groupID: 0 });
  };

  /**
   * `place` is an index into the same tags that the bar was given. A new object is passed even for
   * the tag already chosen, as `choose` tells its calls apart by identity.
   */
  private onSelectSort = (place: number) => {
    const { selectYeart } = this.owner.choice;
    this.owner.choose({ selectYeart, groupID: Number(this.tags[place]!.id) });
  };

  override renderSeparator() {
    return null;
  }

  /**
   * `indexOf` compares by identity, and `tags` is worked out once here and once inside `checkTag`,
   * so tagsFor has to return the same tag objects both times. With no chosen tag the bar gets -1.
   * Missing experts become an empty list, for which ExpertGroup draws nothing.
   */
  override renderHeader() {
    const { expert_list, stat } = this.props.rootData;
    const { tags, checkTag } = this;
    return (
      <>
        <ExpertGroup parent={this} experts={expert_list ?? []} />
        <View style={styles.head}>
          <Text style={styles.title}>全部支招</Text>
          {stat && <Text style={styles.solved}>{`已解决${stat.all_num}个育儿问题`}</Text>}
          <View style={styles.age}>
            <AgeButton age={this.owner.choice.selectYeart} onPress={this.onToggleAge} />
          </View>
        </View>
        <ChoiceBar
          parent={this}
          choices={tags}
          active={checkTag ? tags.indexOf(checkTag) : -1}
          activeStyle={styles.activeTag}
          lineWidth={16}
          onChoose={this.onSelectSort}
        />
        <View style={styles.gap} />
      </>
    );
  }

  /**
   * The tag goes along for the card's statistics.
   */
  override renderRow({ item }: ListRow<ExpertQuestionRecord>) {
    return <ExpertQuestionCard parent={this} data={item} checkTag={this.checkTag} />;
  }

  /**
   * The notice takes the place of the usual end both for an empty list and for one that isn't
   * there yet.
   */
  protected override renderEnd() {
    return this.owner.dataList?.length ? (
      super.renderEnd()
    ) : (
      <Empty desc="这里还没有专家支招" backgroundColor={Variable.background_new} />
    );
  }
}

/**
 * The automatic margin keeps the age button at the right even when the count of solved questions
 * is missing.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: 14,
    paddingLeft: 16,
    backgroundColor: Variable.white,
  },
  title: { fontSize: Variable.font17, fontWeight: '600', color: Variable.black_five },
  solved: { flex: 1, marginLeft: 8, fontSize: Variable.font12, color: Variable.warm_grey },
  age: { marginLeft: 'auto' },
  activeTag: { fontWeight: '600', color: Variable.light_oragge },
  gap: { height: 12 },
});
