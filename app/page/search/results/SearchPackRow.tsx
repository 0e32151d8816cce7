/*
 * Extends the pack row of the college with what a search adds: marked text, an age label on the
 * picture and a fold-out list of lessons. `renderArea` draws the inherited row first, below it a
 * bar if the pack came with lessons, and then the lessons while the bar is open. A press on the
 * bar runs `toggle`, which changes the pack record and redraws.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Format } from '@/common/util/Format';
import { Marked } from '@/common/widgets/bars/Marked';
import { LessonRow } from '@/common/widgets/lists/LessonRow';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { packAge } from '@/page/catalogue/member/rules';
import { CollegeCoursePackItem, type PackProps } from '@/page/college/sections/CoursePackItem';

import type { FoundLesson, FoundPack } from '../records';
import { foundLessonState } from '../rules';

type Props = PackProps & { data: FoundPack; term: string };

/** A course pack that was found, with those of its lessons that have the term. */
export class SearchPackRow extends CollegeCoursePackItem<Props> {
  protected override learners = '人加入学习';
  protected override nameLines = 2;
  protected override free = '加入陪跑营免费学';
  protected override margin = 16;

  /**
   * The lesson names below go through this method too, so the term is marked there in the same
   * way.
   */
  protected override renderText(text: string) {
    return <Marked text={text} term={this.props.term} />;
  }

  /**
   * The label is positioned absolutely, so it needs this wrapping view around the picture to lie
   * in its lower left corner.
   */
  protected override renderPicture() {
    return (
      <View>
        {super.renderPicture()}
        <Text style={styles.age}>{packAge(String(this.props.data.age_groups))}</Text>
      </View>
    );
  }

  protected override renderOffer() {
    // A visitor gets the price even if the record says `has`; the label that invites to learn
    // needs both a sign-in and the pack.
    if (!this.props.data.has || LoginState.getVisitorState()) return this.renderPrice();
    return <Text style={styles.learn}>立即学习</Text>;
  }

  private toggle = () => {
    const { data } = this.props;
    // True means that the lessons are shown, whatever the name suggests. The record is changed in
    // place, so React sees no new props and `_refresh` has to follow. It also means that the row
    // opens as it was left if it is mounted again with the same record.
    data.hideItem = !data.hideItem;
    this._refresh();
  };

  private openLesson({ id }: FoundLesson) {
    this.naviTo('LearnDetail', { courseID: id, fromPage: '搜索页面' });
  }

  override renderArea() {
    const { data: pack, term } = this.props;
    // Drops the whole row, bar and lessons included, though the pack still counts in the list it
    // came from.
    if (pack.is_public === -1) return null;
    return (
      <View>
        {super.renderArea()}
        {pack.courses && (
          <TouchableOpacity
            style={[styles.bar, pack.hideItem && styles.openBar]}
            activeOpacity={0.8}
            accessibilityRole="button"
            aria-expanded={Boolean(pack.hideItem)}
            onPress={this.toggle}
          >
            <Text style={styles.barText}>
              该专栏下包含「<Text style={styles.term}>{term}</Text>」相关内容，点击查看全部
            </Text>
            <View style={pack.hideItem ? styles.up : styles.down}>
              <IconFont name="RightArrow" size={12} color={Variable.basalt_grey} />
            </View>
          </TouchableOpacity>
        )}
        {pack.hideItem && (
          <View style={styles.lessons}>{pack.courses?.map(this.renderLesson)}</View>
        )}
      </View>
    );
  }

  /**
   * An arrow field, because `map` calls it without `this`. `isSingle` is true for all lessons but
   * the last: of three, places 0 and 1 get true and place 2 gets false. The badge needs an
   * `is_trial` of exactly 0, so a lesson without that value has none.
   */
  private renderLesson = (lesson: FoundLesson, place: number, all: FoundLesson[]) => (
    <LessonRow
      key={lesson.id}
      name={this.renderText(lesson.name)}
      nameLines={2}
      facts={[Format.formatTime(lesson.video_seconds), `${lesson.stats_learned}人学过`]}
      state={foundLessonState(lesson, this.props.data)}
      badge={lesson.is_trial === 0 ? '试听' : undefined}
      icon="LiveVideo"
      isSingle={place < all.length - 1}
      onPress={() => this.openLesson(lesson)}
    />
  );
}

/**
 * `bar` and `lessons` share the side margin of 16, and `openBar` squares the lower corners, so
 * that the two join into one box when open. `up` and `down` turn the same right-pointing arrow by
 * a quarter to either side.
 */
const styles = StyleSheet.create({
  age: {
    position: 'absolute',
    left: 0,
    bottom: 0,
    paddingHorizontal: 6,
    borderBottomLeftRadius: 7,
    borderTopRightRadius: 7,
    overflow: 'hidden',
    fontSize: Variable.font10,
    lineHeight: 17,
    color: Variable.white,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  learn: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: Variable.font12,
    lineHeight: 24,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    marginHorizontal: 16,
    paddingVertical: 9,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: Variable.background_new,
  },
  openBar: {
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
    backgroundColor: Variable.light_grey,
  },
  barText: { flex: 1, fontSize: Variable.font12, lineHeight: 18, color: Variable.dark_grey },
  term: { color: Variable.light_oragge },
  up: { transform: [{ rotate: '-90deg' }] },
  down: { transform: [{ rotate: '90deg' }] },
  lessons: {
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: Variable.background_new,
  },
});
