/*
 * Draws a poster from data that the opening page has already loaded: the topic's picture, with a
 * code at the lower right and the user's name and avatar at the upper left. The base class gets
 * hold of the drawn view through poster(). Sizes derive from the screen's width, so the parts keep
 * their places on the picture.
 */
import { createRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { PosterPage } from '@/common/share/PosterPage';
import { PosterView } from '@/common/share/PosterView';
import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';

import type { AbilityShareInfo } from './records';

type Param = { data: AbilityShareInfo; _shareChannelSensor?: (channel: string) => void };

/** The poster that invites friends to a topic. */
export class LearnAbilityShare extends PosterPage<Param> {
  private view = createRef<PosterView>();

  /**
   * Tells that the page cannot be drawn without mod_info, whose picture fills the poster.
   * renderPoster reads user_info without a check as well, so whoever opens the page must pass
   * both.
   */
  protected override lacksParams() {
    return !this.param.data?.mod_info;
  }

  /**
   * Hands the chosen channel back to the page that opened the poster, which knows the facts to
   * report. Without a callback nothing happens.
   */
  _shareChannelSensor = (channel: string): void => this.param._shareChannelSensor?.(channel);

  protected override poster() {
    return this.view.current;
  }

  protected override renderPoster() {
    const { mod_info, wx_qr_code, user_info } = this.param.data;
    return (
      <PosterView ref={this.view} quality={0.9} style={styles.poster}>
        <CacheImage source={{ uri: mod_info.share_image }} style={styles.picture} />
        <CacheImage source={{ uri: wx_qr_code }} style={styles.code} />
        <View style={styles.user}>
          <Avatar uri={user_info.avatar} style={styles.avatar} />
          <View>
            <Text style={styles.name}>{user_info.name}</Text>
            <Text style={styles.line}>我已参加，邀你一起学习能力专题~</Text>
          </View>
        </View>
      </PosterView>
    );
  }
}

/**
 * With a wWdith of 375 this gives 268.125, so scaled(48) is about 48.
 */
const WIDTH = Variable.wWdith * 0.715;
/** A measure of the drawing, in which the poster is 268 wide. */
const scaled = (points: number) => (WIDTH / 268) * points;

/**
 * The picture keeps the ratio 750 to 1334, about 477 high at a width of 268. The radius of the
 * avatar is half its side, 13 of 26, which makes it round.
 */
const styles = StyleSheet.create({
  poster: { width: WIDTH },
  picture: { width: WIDTH, height: (WIDTH / 750) * 1334 },
  code: {
    position: 'absolute',
    right: 25,
    bottom: 25,
    width: scaled(48),
    height: scaled(48),
    borderRadius: 10,
  },
  user: { position: 'absolute', top: 22, left: 18, flexDirection: 'row', alignItems: 'center' },
  avatar: { width: scaled(26), height: scaled(26), marginRight: 4, borderRadius: scaled(13) },
  name: { fontSize: Variable.font10, fontWeight: '600', color: Variable.white },
  line: { marginTop: 2, fontSize: Variable.font8, color: Variable.white },
});
