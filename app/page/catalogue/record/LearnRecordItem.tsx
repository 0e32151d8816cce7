/*
 * Shows one watched record as a row that opens its course when pressed. `isEpisode` decides
 * between two layouts: a tinted box that names the lecture's number, or a plain cover with a play
 * icon. The date line below and the press are common to both, so a change to either belongs in
 * `renderArea`. The row holds no state and reads everything from its `data` prop.
 */
import dayjs from 'dayjs';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { describeCourse, isEpisode, openCourse } from '@/common/util/courseEntry';
import { numberToChinese } from '@/common/util/Format';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { StudyRecord } from '../listRecords';

/** A course or an episode that the user has watched, with the time. */
export class LearnRecordItem extends Area<{ data: StudyRecord }> {
  override renderArea() {
    const { data } = this.props;
    // `dayjs.unix` takes seconds, not milliseconds, and formats in the device's time zone. The
    // format has exactly one space, at which the split parts day from time: "2024.03.05 09:07"
    // becomes "2024.03.05" and "09:07". A further space in the format would lose what follows it.
    const [day, time] = dayjs.unix(data.date).format('YYYY.MM.DD HH:mm').split(' ');
    return (
      <TouchableOpacity
        style={styles.row}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={() => openCourse(data)}
      >
        {isEpisode(data) ? this.renderColumn() : this.renderCourse()}
        <View style={styles.date}>
          <Text style={styles.dateText}>{day}</Text>
          <Text style={styles.dateText}>{time}</Text>
        </View>
      </TouchableOpacity>
    );
  }

  /**
   * The icon lies over the cover because its position is absolute within the inner view, which is
   * as large as the cover.
   */
  private renderCourse() {
    const { name, thumb } = this.props.data;
    return (
      <View style={styles.record}>
        <View>
          <CacheImage source={{ uri: thumb }} style={styles.cover} />
          <Image source={Images.icon_videoplay} style={styles.play} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.desc} numberOfLines={1}>
            {describeCourse(this.props.data)}
          </Text>
        </View>
      </View>
    );
  }

  /**
   * An episode's `course_id` serves as its number within the series, written in Chinese numerals.
   * Just `desc` is handed to `describeCourse`, so no other field of the record can shape the line.
   */
  private renderColumn() {
    const { course_id, name, thumb, desc } = this.props.data;
    return (
      <View style={[styles.record, styles.episode]}>
        <CacheImage source={{ uri: thumb }} style={styles.episodeCover} />
        <View style={styles.texts}>
          <Text style={styles.series} numberOfLines={1}>
            {`成长的烦恼  ·  第${numberToChinese(course_id)}讲`}
          </Text>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.desc} numberOfLines={1}>
            {describeCourse({ desc })}
          </Text>
        </View>
      </View>
    );
  }
}

/**
 * `flex: 1` on the texts gives them the width left beside the cover, so long names are cut to one
 * line and don't push past the edge.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingBottom: 16 },
  record: { flexDirection: 'row', gap: 12 },
  episode: { padding: 6, borderRadius: 8, backgroundColor: '#EFF8F1' },
  cover: { width: 110, height: 67, borderRadius: 7, backgroundColor: Variable.light_grey },
  episodeCover: { width: 98, height: 60, borderRadius: 6, backgroundColor: Variable.light_grey },
  play: { position: 'absolute', left: 6, bottom: 6, width: 20, height: 20 },
  texts: { flex: 1, justifyContent: 'center', gap: 6 },
  series: { fontSize: Variable.font12, color: Variable.boring_green },
  name: { fontSize: Variable.font15, lineHeight: 20, color: Variable.black_five },
  desc: { fontSize: Variable.font12, color: Variable.basalt_grey },
  date: { flexDirection: 'row', gap: 8, marginTop: 6 },
  dateText: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
