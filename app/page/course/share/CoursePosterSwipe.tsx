/*
 * Draws a course as two posters in a carousel and hands out the one in front, so that it can be
 * turned into a picture. Each item becomes a PosterView with its own upper part and a shared
 * footer; the ref of each view is kept under its index, and getShotCircle looks the current one
 * up. The upper parts both start with a full-size background and the same header, in different
 * sizes and colours. All measures derive from the window's width, so the proportions hold on every
 * phone.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import { SharerAvatar } from '@/common/share/SharerAvatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { CarouselView } from '@/common/widgets/tabs/CarouselView';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { CourseDetailData, CourseShareInfo } from '../records';
import { posterLine } from '../rules';

/**
 * The answer of the share request brings the picture, the code to scan and the sharer; the course
 * brings its name, its level and the nickname.
 */
type Props = { shared: CourseShareInfo; course: CourseDetailData };

/**
 * The item value that stands for the blue poster. Any other value is drawn as the orange one.
 */
const BLUE = 1;

/** A course as a blue poster with its picture and as an orange one with its name in large. */
export class CoursePosterSwipe extends CarouselView<number, Props> {
  /**
   * Filled by the refs in renderOne, by carousel index and not by item value: the item 1 usually
   * sits at index 0. An entry turns null when its poster is unmounted.
   */
  private posters: (PosterView | null)[] = [];

  /** The poster in the middle. */
  getShotCircle(): PosterView | null | undefined {
    // The result is undefined as long as no poster has been mounted at that index, so callers have
    // to cope with its absence.
    return this.posters[this.getCurrentIndex()];
  }

  /**
   * The void makes the ref callback return nothing instead of the poster it has just stored. The
   * footer comes after the upper part and is placed at the bottom edge, so it lies over the
   * background.
   */
  override renderOne({ item, index }: { item: number; index: number }) {
    return (
      <PosterView ref={(poster) => void (this.posters[index] = poster)} style={styles.poster}>
        {item === BLUE ? this.renderShareWxCircle() : this.renderSecond()}
        {this.renderFooter(item === BLUE ? 80 : 94)}
      </PosterView>
    );
  }

  /**
   * The background must come first: it is positioned absolutely, and what follows is painted over
   * it.
   */
  private renderShareWxCircle() {
    const { shared, course } = this.props;
    return (
      <>
        <Image source={Images.course_share_blue_bg} style={styles.ground} />
        {this.renderHeader(32, styles.darkText)}
        <View style={styles.frame}>
          <CacheImage source={{ uri: shared.thumb }} style={styles.picture} />
        </View>
        <Text style={[styles.name, styles.darkText]} numberOfLines={2}>
          {course.info.name}
        </Text>
        <Text style={[styles.line, styles.darkText]} numberOfLines={1}>
          {posterLine(course.info)}
        </Text>
      </>
    );
  }

  /**
   * The line is worked out beforehand because an empty one must drop the whole strip. The strip
   * has a fixed height and a blue ground, and would otherwise remain as an empty bar.
   */
  private renderSecond() {
    const { info } = this.props.course;
    const line = posterLine(info);
    return (
      <>
        <Image source={Images.course_share_orange_bg} style={styles.ground} />
        {this.renderHeader(38, styles.lightText)}
        <View style={styles.title}>
          <Text style={styles.titleText} numberOfLines={2}>
            {info.name}
          </Text>
        </View>
        {line !== '' && (
          <Text style={[styles.strip, styles.lightText]} numberOfLines={1}>
            {line}
          </Text>
        )}
      </>
    );
  }

  /** Who recommends the course. */
  private renderHeader(side: number, color: object) {
    // The user's record may be missing from the answer; the header then shows the nickname without
    // the line that counts the days.
    const { shared, course } = this.props;
    return (
      <View style={styles.header}>
        <SharerAvatar avatar={shared.avatar} level={course.blue_level} side={side} />
        <View style={styles.who}>
          <Text style={[styles.nick, color]} numberOfLines={1}>
            {course.user_nick}
          </Text>
          {shared.user && (
            <Text style={[styles.days, color]} numberOfLines={2}>
              我在【VenloraAPP】学习的第{shared.user.days}天
            </Text>
          )}
        </View>
      </View>
    );
  }

  /**
   * The height follows from the width at the logo's ratio of 219 to 64: a width of 80 gives about
   * 23.4, and 94 gives about 27.5.
   */
  private renderFooter(logoWidth: number) {
    return (
      <View style={styles.footer}>
        <Image
          source={Images.course_share_logo}
          style={{ width: logoWidth, height: (logoWidth * 64) / 219 }}
        />
        <Text style={styles.scan}>{'长按扫码\n立即学习'}</Text>
        <CacheImage
          source={{ uri: this.props.shared.wx_qr_code }}
          hideBackground
          style={styles.qrCode}
        />
      </View>
    );
  }
}

/**
 * Read once when the module loads, so the sizes below do not follow a later change of the window.
 */
const WINDOW = Variable.wWdith;
const WIDTH = 0.64 * WINDOW;
/**
 * A window 375 wide gives a poster of 240 by 420. The footer takes 68 / 420 of that height, here
 * 68.
 */
const HEIGHT = (WIDTH * 168) / 96;
const FRAME = 0.5813 * WINDOW;
const PICTURE = 0.533 * WINDOW;
/**
 * Only windows wider than 375 get the larger code; at exactly 375 the base is still 45. Either
 * base is then scaled.
 */
const QR_CODE = (WINDOW > 375 ? 55 : 45) * Variable.scaleW;

const styles = StyleSheet.create({
  poster: {
    alignSelf: 'center',
    width: WIDTH,
    height: HEIGHT,
    alignItems: 'center',
    backgroundColor: Variable.white,
  },
  ground: { position: 'absolute', width: WIDTH, height: HEIGHT },
  header: { width: '100%', height: 60, flexDirection: 'row', alignItems: 'center', padding: 10 },
  who: { flex: 1, marginLeft: 7 },
  nick: { fontSize: Variable.font12, fontWeight: 'bold' },
  days: { marginTop: 2, fontSize: Variable.font10, lineHeight: 14 },
  darkText: { color: '#004178' },
  lightText: { color: Variable.white },
  frame: {
    width: FRAME,
    height: (FRAME * 197) / 315,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgb(131,192,255)',
  },
  picture: { width: PICTURE, height: (PICTURE * 176) / 290, borderRadius: 5 },
  name: {
    width: FRAME,
    marginTop: 10,
    fontSize: Variable.font15,
    lineHeight: 21,
    fontWeight: 'bold',
  },
  line: { width: FRAME, marginTop: 4, fontSize: Variable.font10 },
  title: {
    width: 0.5867 * WINDOW,
    paddingHorizontal: 14,
    paddingVertical: 12,
    borderRadius: 5,
    backgroundColor: Variable.white,
  },
  titleText: {
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: 'bold',
    color: '#cd3e2e',
  },
  strip: {
    width: 0.5333 * WINDOW,
    height: 20,
    paddingHorizontal: 8,
    fontSize: Variable.font10,
    lineHeight: 20,
    textAlign: 'center',
    backgroundColor: '#06a8ff',
  },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: (HEIGHT * 68) / 420,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 10,
    paddingRight: 8,
    backgroundColor: Variable.white,
  },
  scan: {
    flex: 1,
    marginRight: 6,
    fontSize: Variable.font10,
    lineHeight: 15,
    textAlign: 'right',
    color: Variable.dark_grey,
  },
  qrCode: { width: QR_CODE, height: QR_CODE, borderRadius: 7 },
});
