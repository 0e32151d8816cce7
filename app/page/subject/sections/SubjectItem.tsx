/*
 * Draws one row of the subject list, with name, picture and view count, and opens SubjectDetail
 * when tapped. Everything shown comes from the `data` prop, and only the id is passed on, so the
 * detail page loads its own record.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { SubjectRecord } from '../records';

/** A subject in the list of subjects. */
export class SubjectItem extends Area<{ data: SubjectRecord }> {
  /**
   * Reads the props at the time of the tap, so a row that was given another record opens that one.
   */
  private naviToDetail = (): void => this.naviTo('SubjectDetail', { id: this.props.data.id });

  override renderArea() {
    // `view_num` may be a number, a string or missing; 0, an empty string and undefined all end up
    // as '0' below.
    const { name, thumb, view_num } = this.props.data;
    return (
      <TouchableOpacity
        style={styles.box}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.naviToDetail}
      >
        <Text style={styles.name} numberOfLines={2}>
          {name}
        </Text>
        <CacheImage source={{ uri: thumb }} style={styles.picture} />
        <View style={styles.views}>
          <IconFont name="Number" size={Variable.font12} color={Variable.basalt_grey} />
          <Text style={styles.number}>{view_num || '0'}</Text>
        </View>
      </TouchableOpacity>
    );
  }
}

/**
 * The bottom margin of the box makes the gap between rows, since the list draws no separators.
 */
const styles = StyleSheet.create({
  box: {
    marginBottom: 10,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.light_grey,
    backgroundColor: Variable.white,
  },
  name: {
    fontSize: Variable.font16,
    lineHeight: 22,
    fontWeight: '500',
    color: Variable.black_three,
  },
  picture: { height: 125, marginVertical: 12, borderRadius: 10 },
  views: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
