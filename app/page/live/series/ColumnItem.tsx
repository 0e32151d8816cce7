/*
 * Draws one row for an episode: the picture on the left, its number, name and two facts on the
 * right. A tap on the row opens ColumnDetail with the episode's id. The row keeps no state; what
 * it shows comes from its props.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { numberToChinese } from '@/common/util/Format';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { SeriesEpisode } from './records';

/** An episode in the list of the series. */
export class ColumnItem extends Area<{ data: SeriesEpisode; showHairline?: boolean }> {
  override renderArea() {
    const { data, showHairline } = this.props;
    // The id serves twice: it is the parameter of the detail page and, through numberToChinese,
    // the number printed before the name.
    const { id, name, thumb, desc_list, view_num } = data;
    return (
      <TouchableOpacity
        style={[styles.row, showHairline && styles.ruled]}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => this.naviTo('ColumnDetail', { columnID: id })}
      >
        <CacheImage source={{ uri: thumb }} style={styles.thumb} />
        <View style={styles.texts}>
          <View>
            <Text style={styles.number}>{`第${numberToChinese(id)}集`}</Text>
            <Text style={styles.name} numberOfLines={2}>
              {name}
            </Text>
          </View>
          <View style={styles.facts}>
            {renderFact('BuyTime', desc_list)}
            {renderFact('Openx', view_num)}
          </View>
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * The fragment adds no view of its own, so icon and text are laid out directly by the facts row.
 * Without a text, as when desc_list is missing, the icon stands alone.
 */
const renderFact = (icon: IconName, text: string | number | undefined) => (
  <>
    <IconFont name={icon} size={12} color={Variable.basalt_grey} />
    <Text style={styles.fact}>{text}</Text>
  </>
);

/**
 * The picture keeps its 140 by 90 and the texts take the remaining width. Their space-between
 * holds number and name at the top and the facts at the bottom.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 14 },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Variable.light_grey },
  thumb: { width: 140, height: 90, borderRadius: 3 },
  texts: { flex: 1, marginLeft: 12, justifyContent: 'space-between' },
  number: { fontSize: Variable.font12, fontWeight: '300', color: Variable.basalt_grey },
  name: {
    marginTop: 4,
    fontSize: Variable.font15,
    lineHeight: 21,
    color: Variable.black_five,
  },
  facts: { flexDirection: 'row', alignItems: 'center' },
  fact: { marginLeft: 4, marginRight: 12, fontSize: Variable.font12, color: Variable.basalt_grey },
});
