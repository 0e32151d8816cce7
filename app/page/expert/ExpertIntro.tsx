/*
 * Loads one expert by id and shows the profile: name, short lines and portrait on the top picture,
 * then answered questions and sections of text on the sheet below. renderPage builds the pieces
 * and hands them to renderSheet, inherited from ExpertPage, which also gets the picture and its
 * ratio. The sections share renderSection, apart from the fields of expertise, which are drawn as
 * pills.
 */
import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { TagPills } from '@/common/widgets/parts/TagPills';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { AnsweredQuestions } from './profile/AnsweredQuestions';
import { ExpertPage } from './profile/ExpertPage';
import type { ExpertProfile } from './records';
import { fieldsOf, titleOf } from './rules';

type Profile = { info: ExpertProfile };

/** An expert's profile. */
export class ExpertIntro extends ExpertPage<{ id: number | string }, Profile> {
  protected override readonly neededParams = ['id'];

  override loadRemoteData() {
    const { id } = this.param;
    return { req: this.query<Profile>('/expert/v1/expert', { id }), need: true };
  }

  override renderPage() {
    const { info } = this.data;
    // This style is the expert's way of counselling, not a layout style; the layout comes from
    // `styles`.
    const { example, profile, age, expertise, style, experience } = info;
    // Age and style are single values, so each is wrapped in a list to suit renderSection. When
    // one is missing the list is empty, and the section keeps its title with no rows under it.
    return this.renderSheet(
      Images.pic_expert_detailsbg,
      540 / 750,
      <>
        <AnsweredQuestions parent={this} id={this.param.id} examples={example ?? []} />
        {renderSection('个人介绍', profile)}
        {renderSection('擅长年龄段', age ? [age] : [])}
        <View style={styles.section}>
          <Text style={styles.title}>擅长领域</Text>
          <TagPills tags={fieldsOf(expertise)} style={styles.fields} />
        </View>
        {renderSection('咨询风格', style ? [style] : [])}
        {renderSection('工作经历', experience)}
      </>,
      this.renderHead(info),
    );
  }

  /**
   * At most the first two lines of desc_l become chips, which keeps the head from growing out of
   * the picture. For a missing belief the choice yields null, since React Native accepts bare text
   * only inside a Text.
   */
  private renderHead(info: ExpertProfile) {
    return (
      <View style={styles.head}>
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {titleOf(info)}
          </Text>
          {info.desc_l?.slice(0, 2).map((line) => (
            <Text key={line} style={styles.chip} numberOfLines={1}>
              {line}
            </Text>
          ))}
          {info.belief ? (
            <Text style={styles.belief} numberOfLines={2}>{`教育信念：${info.belief}`}</Text>
          ) : null}
        </View>
        <CacheImage source={{ uri: info.avatar2 }} style={styles.portrait} />
      </View>
    );
  }
}

/**
 * The default list stands in for undefined, not for null. Rows are keyed by place because two
 * lines may read the same; that is enough for a list that is neither sorted nor edited here.
 */
const renderSection = (title: string, lines: string[] = []) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {lines.map((line, place) => (
      <View key={place} style={styles.line}>
        <View style={styles.ring} />
        <Text style={styles.text}>{line}</Text>
      </View>
    ))}
  </View>
);

/**
 * The head's column and portrait must fit side by side: at a width of 375 there are 335 between
 * the margins, of which 195 go to the texts and 120 to the portrait, leaving a gap of 20. A chip
 * needs overflow hidden for its round corners to show on iOS. The ring's middle lies 12 below the
 * top of its line, close to half the text's line height of 23.
 */
const styles = StyleSheet.create({
  head: {
    position: 'absolute',
    left: 20,
    right: 20,
    bottom: 28,
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
  },
  texts: { width: Variable.wWdith - 180, alignItems: 'flex-start', gap: 8 },
  name: {
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '600',
    color: Variable.white,
  },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: 8,
    lineHeight: 22,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: Variable.font12,
    color: Variable.white,
    backgroundColor: '#B2BDC8',
  },
  belief: { fontSize: Variable.font13, lineHeight: 19, color: Variable.white },
  portrait: { width: 120, height: 160, borderRadius: 8, overflow: 'hidden' },
  section: { paddingTop: 20, paddingHorizontal: 16 },
  title: {
    marginBottom: 8,
    fontSize: Variable.font17,
    fontWeight: '600',
    color: Variable.black_five,
  },
  line: { flexDirection: 'row', paddingVertical: 3 },
  ring: {
    width: 8,
    height: 8,
    marginTop: 8,
    marginRight: 8,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: Variable.light_oragge,
  },
  text: { flex: 1, fontSize: Variable.font14, lineHeight: 23, color: Variable.dark_grey },
  fields: { marginTop: 2 },
});
