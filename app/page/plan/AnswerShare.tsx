/*
 * Draws a quiz result as a poster that PosterPage can reach through poster(). The score picks the
 * background, and the learner's avatar, nickname and days of study stand at the foot beside the
 * image that came with the result. The sizes in the styles are multiples of one unit derived from
 * the screen width, so the layout keeps its proportions on wide and narrow screens.
 */
import { createRef } from 'react';
import { ImageBackground, StyleSheet, Text, View } from 'react-native';

import { PosterPage } from '@/common/share/PosterPage';
import { PosterView } from '@/common/share/PosterView';
import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { ModuleTestResult } from './test/records';
import { posterBand } from './test/rules';

/**
 * Ordered by band: posterBand(score) is used directly as the index, so its results and this list
 * must be changed together. A band of 0 takes the first picture, 3 the last.
 */
const GROUNDS = [
  Images.pic_plan_sharebg01,
  Images.pic_plan_sharebg02,
  Images.pic_plan_sharebg03,
  Images.pic_plan_sharebg04,
];

/** The score of a quiz as a poster. */
export class AnswerShare extends PosterPage<{ data: ModuleTestResult; name?: string }> {
  private view = createRef<PosterView>();

  /**
   * Anything that is not an object, a missing value included, counts as lacking, since
   * renderPoster reads data.result and data.user without checks.
   */
  protected override lacksParams() {
    return typeof this.param.data !== 'object';
  }

  /**
   * Null until PosterView has mounted, because the ref is filled by renderPoster's output.
   */
  protected override poster() {
    return this.view.current;
  }

  protected override renderPoster() {
    // Without a name the title falls back to empty brackets instead of printing "undefined".
    const { data, name = '' } = this.param;
    const { score, img } = data.result;
    const { avatar, nick, days } = data.user;
    return (
      <PosterView ref={this.view} quality={0.9}>
        <ImageBackground source={GROUNDS[posterBand(score)]} style={styles.poster}>
          <Text style={styles.module} numberOfLines={1}>{`【${name}】模块`}</Text>
          <Text style={styles.score}>{score}</Text>
          <View style={styles.foot}>
            <Avatar uri={avatar} style={styles.avatar} />
            <View style={styles.texts}>
              <Text style={styles.who} numberOfLines={1}>{`我是${nick}`}</Text>
              <Text style={styles.who}>{`已在VenloraAPP学习${days}天`}</Text>
              <Text style={styles.scan}>长按扫码 一起快乐育儿</Text>
            </View>
            <CacheImage source={{ uri: img }} style={styles.code} />
          </View>
        </ImageBackground>
      </PosterView>
    );
  }
}

/**
 * On a screen 375 points wide this gives about 268, so unit is close to 1 and the poster is about
 * 478 high; on one 750 wide both double.
 */
const WIDTH = 0.715 * Variable.wWdith;
/** The poster was drawn 268 points wide. */
const unit = WIDTH / 268;

const styles = StyleSheet.create({
  poster: { width: WIDTH, height: 478 * unit, alignItems: 'center' },
  module: {
    marginTop: 131 * unit,
    maxWidth: 200 * unit,
    fontSize: 12 * unit,
    fontWeight: 'bold',
    color: Colour.ink,
  },
  score: { marginTop: 25 * unit, fontSize: 32 * unit, fontWeight: 'bold', color: '#B01500' },
  foot: {
    position: 'absolute',
    left: 12 * unit,
    right: 9 * unit,
    bottom: 20 * unit,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6 * unit,
  },
  avatar: {
    width: 25 * unit,
    height: 25 * unit,
    borderRadius: 12.5 * unit,
    overflow: 'hidden',
    alignSelf: 'flex-start',
  },
  texts: { flex: 1, gap: 2 * unit },
  who: { fontSize: 9 * unit, fontWeight: 'bold', color: Variable.white },
  scan: {
    width: 125 * unit,
    marginTop: 3 * unit,
    lineHeight: 20 * unit,
    textAlign: 'center',
    borderRadius: 10 * unit,
    overflow: 'hidden',
    fontSize: 8 * unit,
    color: '#F36061',
    backgroundColor: '#F9E7B2',
  },
  code: { width: 58 * unit, height: 58 * unit },
});
