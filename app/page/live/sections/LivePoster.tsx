/*
 * Fills the player's place with the picture, and lays over it either a prompt to join or a play
 * button. Which one depends on the status and on `lock`, and both are left out for a lecture to
 * come. The bar with the back and share buttons is there in every case.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import type { Base } from '@/core/Base';
import { BackButton } from '@/core/views/BackButton';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { PosterFrame } from '@/page/course/sections/CoursePoster';
import { JoinPrompt } from '@/page/course/sections/JoinPrompt';
import { VideoButton } from '@/page/player/bars/VideoButton';
import { Images } from '@/res/images';

import type { LiveLecture } from '../records';

/** Why a lecture, or the rest of it, doesn't play, and what opens it. */
const LOCKS = {
  members: {
    lines: ['讲座为陪跑营专享', '加入家庭教育陪跑营，即可解锁全部专家讲座'],
    button: '加入家庭教育陪跑营',
  },
  afterTrial: {
    lines: ['试看结束，加入陪跑营看完整版，', '并可解锁全部专家讲座'],
    button: '加入陪跑营',
  },
};

type Props = {
  parent: Base<object>;
  lecture: LiveLecture;
  /**
   * Picks the texts of the prompt; without it the lecture can be played. It has no effect on a
   * lecture to come.
   */
  lock?: keyof typeof LOCKS;
  onPlay: () => void;
  onJoin: () => void;
  onShare: () => void;
};

/** A lecture's picture, as long as nothing plays. Lectures to come can't be played. */
export function LivePoster({ parent, lecture, lock, onPlay, onJoin, onShare }: Props) {
  const { img, status } = lecture;
  // Status 3 with `afterTrial` gives the prompt, status 2 without a lock the play button with the
  // live label, and status 1 neither, even with a lock.
  const canPlay = status === 2 || status === 3;
  // The bar comes last because the play button covers the whole frame and would otherwise lie over
  // it. `box-none` lets a tap between the two buttons through to what is below.
  return (
    <PosterFrame thumb={img}>
      {!img && <Image source={Images.pic_live_poster} style={styles.picture} />}
      {canPlay && lock && <JoinPrompt {...LOCKS[lock]} onPress={onJoin} />}
      {canPlay && !lock && (
        <TouchableOpacity
          style={styles.cover}
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel="播放"
          onPress={onPlay}
        >
          <Image source={Images.icon_videoplay} style={styles.play} />
          {status === 2 && (
            <View style={styles.live}>
              <IconFont name="Living" size={14} color={Variable.white} />
              <Text style={styles.liveText}>正在直播中</Text>
            </View>
          )}
        </TouchableOpacity>
      )}
      <View pointerEvents="box-none" style={styles.bar}>
        <BackButton parent={parent} size={24} />
        <VideoButton label="分享" icon="NewShare" size={24} onPress={onShare} />
      </View>
    </PosterFrame>
  );
}

/**
 * `picture` and `cover` are stretched over the frame, and `bar` is pinned to its top, so none of
 * them pushes another aside.
 */
const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  play: { width: 50, height: 50 },
  live: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  liveText: { marginLeft: 5, fontSize: Variable.font13, color: Variable.white },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 55,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 8,
  },
});
