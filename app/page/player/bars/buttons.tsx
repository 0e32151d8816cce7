/*
 * Three buttons for the player, all built on VideoButton. The way back goes through the player,
 * while the other two call its host directly and are drawn only if the host has the matching
 * callback.
 */
import { StyleSheet, Text } from 'react-native';

import { Variable } from '@/design/Variable';

import type { VideoPlayer } from '../VideoPlayer';
import { VideoButton } from './VideoButton';

type Props = { player: VideoPlayer };

export const VideoBack = ({ player }: Props) => (
  <VideoButton label="返回" icon="Arrow" size={24} onPress={() => player.leave()} />
);

/**
 * The callback is looked up again at the press, so the `!` relies on the host still having what it
 * had at the last render.
 */
export const VideoShare = ({ player: { host } }: Props) =>
  host.onShare ? (
    <VideoButton label="分享" icon="NewShare" size={24} onPress={() => host.onShare!()} />
  ) : null;

export const VideoDonate = ({ player: { host } }: Props) =>
  host.onShareDonate ? (
    <VideoButton
      label="赠课"
      icon="Donate"
      size={Variable.font24}
      onPress={() => host.onShareDonate!()}
    >
      <Text style={styles.badge}>赠课</Text>
    </VideoButton>
  ) : null;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 4,
    right: 0,
    paddingHorizontal: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: '#FFE8A3',
    fontSize: Variable.font8,
    color: '#FFE8A3',
    backgroundColor: Variable.black_two,
  },
});
