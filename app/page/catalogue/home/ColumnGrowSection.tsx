/*
 * Draws a section of video episodes, each row leading to its detail page and the section's own
 * link to the whole series. The episodes come from `column_grow` of the home reply. Title and link
 * are drawn whether or not there are any, since the series can be opened without them.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { numberToChinese } from '@/common/util/Format';
import { Hr } from '@/common/widgets/forms/Hr';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import type { NewEpisode } from './records';
import { CoursePicture, Section, type SectionProps } from './Section';

/** The free video series, which is there also without a new episode. */
export class ColumnGrowSection extends Area<SectionProps> {
  override renderArea() {
    // There is no early return here as in the sections that hide themselves when empty. A missing
    // `column_grow` makes `?.map` yield undefined, which React draws as nothing.
    return (
      <Section
        title="成长的烦恼"
        subtitle="1对1育儿访谈，帮助家长了解孩子成长的秘密"
        onPressAll={() => this.naviTo('ColumnHome')}
      >
        <View style={styles.episodes}>
          {this.props.home.column_grow?.map((episode) => (
            <ColumnEpisodeItem key={episode.id} parent={this} data={episode} />
          ))}
        </View>
      </Section>
    );
  }
}

/**
 * One episode as a row that can be pressed. The line below it is drawn only if `showHairline` is
 * passed as true.
 */
class ColumnEpisodeItem extends Area<{ data: NewEpisode; showHairline?: boolean }> {
  override renderArea() {
    const { data, showHairline } = this.props;
    // The id is used three ways: as the row's key, as `columnID` for the detail page and as the
    // episode number, so an episode with id 12 is announced as number 12. In the info line
    // `filter(Boolean)` drops a missing or empty `desc_list`, so the dot stands only between two
    // parts: 8 views alone give "8人观看", without a leading dot.
    const { id, name, thumb, time_desc, desc_list, view_num } = data;
    return (
      <>
        <TouchableOpacity
          style={styles.row}
          activeOpacity={0.8}
          accessibilityRole="button"
          onPress={() => this.naviTo('ColumnDetail', { columnID: id })}
        >
          <CoursePicture thumb={thumb} width={130} height={80} text={time_desc} />
          <View style={styles.texts}>
            <Text style={styles.number}>{`第${numberToChinese(id)}集`}</Text>
            <Text style={styles.name} numberOfLines={2}>
              {name}
            </Text>
            <Text style={styles.info} numberOfLines={1}>
              {[desc_list, `${view_num}人观看`].filter(Boolean).join(' · ')}
            </Text>
          </View>
        </TouchableOpacity>
        {showHairline && <Hr />}
      </>
    );
  }
}

/**
 * The rows are set apart by `gap`, which adds no space after the last one.
 */
const styles = StyleSheet.create({
  episodes: { paddingHorizontal: 16, gap: 16 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, justifyContent: 'space-between' },
  number: { fontSize: Variable.font12, color: Variable.light_oragge },
  name: { fontSize: Variable.font15, lineHeight: 20, color: Variable.black_five },
  info: { fontSize: Variable.font11, color: Variable.basalt_grey },
});
