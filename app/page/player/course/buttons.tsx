/*
 * Buttons for a player that shows a course. The favourite and gift buttons hold no state and pass
 * the press on to their caller. The autoplay button reads and writes the stored setting itself and
 * then asks the player to redraw.
 */
import { Image, StyleSheet, Text } from 'react-native';

import { AutoPlay } from '@/core/stores/AutoPlay';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import { VideoButton } from '../bars/VideoButton';

type LikeProps = { isFavorite: boolean; onPress: () => void };

/**
 * The label names what a press will do, the icon and colour what holds now.
 */
export const VideoLike = ({ isFavorite, onPress }: LikeProps) => (
  <VideoButton
    label={isFavorite ? '取消收藏' : '收藏'}
    icon={isFavorite ? 'FavoritedNew' : 'FavoriteNew'}
    size={24}
    color={isFavorite ? Variable.light_oragge : Variable.white}
    onPress={onPress}
  />
);

export const VideoDonate = ({ onPress }: { onPress: () => void }) => (
  <VideoButton label="赠课" icon="Donate" size={Variable.font24} onPress={onPress}>
    <Text style={styles.badge}>赠课</Text>
  </VideoButton>
);

type AutoPlayProps = {
  /** Whoever shows the button. */
  player: { showVideoToast(text: string): void; _refresh(): void };
};

/** Whether the next lesson follows by itself. */
export function VideoAutoPlay({ player }: AutoPlayProps) {
  // Stays the value from before the press all through `onPress`, so the texts there are chosen the
  // other way round: when it is true, the press records false and reports that autoplay is off.
  const isOn = AutoPlay.get('autoPlay');
  const onPress = () => {
    // Has to come before the redraw, which reads the setting back.
    AutoPlay.record('autoPlay', !isOn);
    Analytics.track('click_play_next_button', {
      click_icon_state: isOn ? '已关闭自动播放下一节' : '已开启自动播放下一节',
    });
    player.showVideoToast(isOn ? '自动播放下一节已关闭' : '自动播放下一节已开启');
    player._refresh(); // a countdown begins or ends
  };
  return (
    <VideoButton label={isOn ? '关闭自动播放' : '开启自动播放'} onPress={onPress}>
      <Image
        source={isOn ? Images.icon_autoplay : Images.icon_noautoplay}
        style={styles.autoPlay}
      />
    </VideoButton>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 4,
    right: 0,
    paddingHorizontal: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: Colour.gold,
    fontSize: Variable.font8,
    color: Colour.gold,
    backgroundColor: Variable.black_two,
  },
  autoPlay: { width: 24, height: 24 },
});
