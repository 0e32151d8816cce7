/*
 * Draws a favourite as a pressable row in one of two layouts, one for a course and one for an
 * episode. `renderArea` picks the layout from the record, and both end with the date on which it
 * was kept. A press is reported to the statistics and then opens the entry. The row keeps no state
 * of its own, so everything shown follows from the record in the props.
 */
import dayjs from 'dayjs';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { isEpisode, openCourse } from '@/common/util/courseEntry';
import { numberToChinese } from '@/common/util/Format';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { FavoriteRecord } from './records';

export class FavoriteCourseRow extends Area<{ data: FavoriteRecord }> {
  /**
   * The event label joins id and name, so id 12 with the name "Sleep" is reported as "12_Sleep".
   * Only `id` and `type` go on to `openCourse`, which needs the type because an episode and a
   * course both carry their number in `target_id`.
   */
  private naviItem = () => {
    const { target_id, type, name } = this.props.data;
    GA.event(GA.CATE_HOME, 'ClickLearningRecordCourse', `${target_id}_${name}`);
    openCourse({ id: target_id, type });
  };

  override renderArea() {
    return (
      <TouchableOpacity
        activeOpacity={0.8}
        accessibilityRole="button"
        style={styles.row}
        onPress={this.naviItem}
      >
        {isEpisode(this.props.data) ? this.renderColumn() : this.renderCourse()}
      </TouchableOpacity>
    );
  }

  /**
   * The cover has a View of its own because the length label is positioned absolutely: it is
   * placed from the lower left corner of that View, which is as large as the picture. A missing or
   * empty age group leaves out the whole frame, not just its text.
   */
  private renderCourse() {
    const { name, thumb, age_group_new } = this.props.data;
    return (
      <>
        <View>
          <CacheImage source={{ uri: thumb }} style={styles.cover} />
          {this.renderTime()}
        </View>
        <View style={styles.column}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          {age_group_new ? (
            <View style={styles.age}>
              <Text style={styles.ageText}>{age_group_new}</Text>
            </View>
          ) : null}
          {this.renderDate()}
        </View>
      </>
    );
  }

  /**
   * For an episode `target_id` also serves as the number in the heading, with the name below it in
   * smaller type. The length isn't shown here, even when the record has one.
   */
  private renderColumn() {
    const { target_id, name, thumb } = this.props.data;
    return (
      <>
        <CacheImage source={{ uri: thumb }} style={styles.episodeCover} />
        <View style={styles.column}>
          <Text style={styles.name}>{`第${numberToChinese(target_id)}集`}</Text>
          <Text style={styles.episode} numberOfLines={1}>
            {name}
          </Text>
          {this.renderDate()}
        </View>
      </>
    );
  }

  /**
   * Without a length there is no label at all, so no empty pill with a play icon lies on the
   * cover.
   */
  private renderTime() {
    const { desc } = this.props.data;
    if (!desc) return null;
    return (
      <View style={styles.time}>
        <Image source={Images.icon_videoplay} style={styles.play} />
        <Text style={styles.timeText}>{desc}</Text>
      </View>
    );
  }

  private renderDate() {
    // `dayjs.unix` takes seconds, whereas plain `dayjs` would read the number as milliseconds and
    // land in January 1970. The day is that of the device's time zone: 1700000000 gives 2023-11-14
    // in UTC but 2023-11-15 in Shanghai.
    const date = dayjs.unix(this.props.data.date).format('YYYY-MM-DD');
    return <Text style={styles.date}>{`收藏时间：${date}`}</Text>;
  }
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 13,
    paddingHorizontal: 15,
    paddingVertical: 10,
    backgroundColor: Variable.white,
  },
  cover: { width: 130, height: 80, borderRadius: 7, backgroundColor: '#d8d8d8' },
  episodeCover: { width: 115, height: 70, borderRadius: 3, backgroundColor: '#d8d8d8' },
  time: {
    position: 'absolute',
    left: 5,
    bottom: 5,
    height: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingRight: 7,
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  play: { width: 20, height: 20 },
  timeText: {
    fontSize: Variable.font10,
    color: Variable.white,
    textShadowColor: 'rgba(0,0,0,0.6)',
    textShadowRadius: 3,
  },
  column: { flex: 1, justifyContent: 'space-between', alignItems: 'flex-start' },
  name: { fontSize: Variable.font15, lineHeight: 21, color: Variable.black_five },
  episode: { fontSize: Variable.font13, color: Variable.dark_grey },
  age: {
    minWidth: 44,
    height: 16,
    paddingHorizontal: 5,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colour.line,
  },
  ageText: { fontSize: Variable.font10, lineHeight: 14, color: Variable.basalt_grey },
  date: { fontSize: Variable.font12, color: Variable.basalt_grey },
});
