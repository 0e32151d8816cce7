import type { PlayerHost } from '../PlayerHost';
import { VideoButton } from './VideoButton';

/** For screens that have something to share. */
export const VideoShare = ({ host }: { host: PlayerHost }) =>
  host.onShare ? (
    <VideoButton label="分享" icon="NewShare" size={24} onPress={() => host.onShare?.()} />
  ) : null;
