import Slider from '@react-native-community/slider';
import { StyleSheet, Text, TouchableOpacity, View, type ImageURISource } from 'react-native';

import { Format } from '@/common/util/Format';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';
import { loadAudio, type AudioPlayer as Sound } from '@/platform/audio';
import {
  hidePlaybackNotification,
  showPlaybackNotification,
} from '@/platform/playbackNotification';
import { Images } from '@/res/images';

type Props = {
  /** Where the sound is had from; asked for when it is first played. */
  address: () => string;
  /** How long it is said to be, in seconds. */
  seconds?: number;
  /** Names it while it plays on in the background. */
  title: string;
  /** Play was pressed. */
  onPlay?: () => void;
  /** In place of playing, for who may not listen. */
  onLocked?: () => void;
  /** Another screen that plays something makes it pause. */
  hearsStop?: boolean;
};

const LOOK_MS = 100;

/** Plays a sound. It goes on while the phone is locked or another screen lies over this one. */
export class AudioBar extends Area<Props> {
  private sound?: Sound;
  private isLoading = false;
  private playState: 'paused' | 'playing' = 'paused';
  /** Where the sound is, in seconds. */
  private playSeconds = 0;
  /** As the sound itself says, once it is there. */
  private ownDuration?: number;
  /** The slider stays under the finger. */
  private sliderEditing = false;

  protected override didMount() {
    const timer = setInterval(this.follow, LOOK_MS);
    this.whenLeaving(() => clearInterval(timer));
    this.whenLeaving(() => this.sound && void hidePlaybackNotification());
    if (this.props.hearsStop) this.listen(Event.STOPVOICE, this.pause);
  }

  private get duration() {
    return this.ownDuration ?? this.props.seconds ?? 0;
  }

  private follow = () => {
    if (!this.sound || this.playState !== 'playing' || this.sliderEditing) return;
    this.playSeconds = this.sound.position();
    this._refresh();
  };

  play = (): void => {
    this.props.onPlay?.();
    if (this.props.onLocked) this.props.onLocked();
    else if (this.sound) this.start(this.sound);
    else if (!this.isLoading) void this.load();
  };

  private async load() {
    this.isLoading = true;
    this.showMsg('正在缓冲，请稍后...');
    try {
      const sound = await loadAudio(this.props.address());
      const hearing = [sound.onEnd(this.playComplete), sound.onPlaying(this.onPlaying)];
      this.whenLeaving(() => {
        hearing.forEach((stop) => stop());
        sound.release();
      });
      if (this.hasLeft) return;
      const seconds = sound.duration();
      if (seconds > 0 && Number.isFinite(seconds)) this.ownDuration = seconds;
      this.sound = sound;
      this.start(sound);
    } catch {
      if (!this.hasLeft) alert('Notice', 'audio file error. (Error code : 1)');
    } finally {
      this.isLoading = false;
    }
  }

  private start(sound: Sound) {
    void showPlaybackNotification(this.props.title);
    sound.play();
    this.onPlaying(true);
  }

  /** The notification stays: who has stopped the sound there goes on there. */
  private onPlaying = (isPlaying: boolean) => {
    this.playState = isPlaying ? 'playing' : 'paused';
    this._refresh();
  };

  pause = (): void => {
    this.sound?.pause();
    void hidePlaybackNotification();
    this.onPlaying(false);
  };

  private playComplete = () => {
    this.playSeconds = 0;
    this.sound?.seek(0);
    this.pause();
  };

  private onSliderEditStart = () => {
    this.sliderEditing = true;
  };

  private onSliderEditing = (seconds: number) => {
    if (!this.sound || !this.sliderEditing) return;
    this.sound.seek(seconds);
    this.playSeconds = seconds;
    this._refresh();
  };

  private onSliderEditEnd = () => {
    this.sliderEditing = false;
  };

  override renderArea() {
    const { playSeconds, duration } = this;
    const isPlaying = this.playState === 'playing';
    return (
      <View style={styles.bar}>
        <TouchableOpacity
          style={styles.button}
          accessibilityRole="button"
          accessibilityLabel={isPlaying ? '暂停' : '播放'}
          onPress={isPlaying ? this.pause : this.play}
        >
          <IconFont name={isPlaying ? 'Puase' : 'Play'} size={22} color={Variable.white} />
        </TouchableOpacity>
        <Slider
          {...browserThumb}
          accessibilityLabel="播放进度"
          style={styles.slider}
          disabled={!!this.props.onLocked}
          maximumValue={duration || 1}
          value={playSeconds}
          minimumTrackTintColor={Variable.white}
          maximumTrackTintColor="rgba(255,255,255,0.4)"
          thumbTintColor={Variable.white}
          thumbImage={Images.icon_radio_new as ImageURISource}
          thumbSize={THUMB}
          onSlidingStart={this.onSliderEditStart}
          onValueChange={this.onSliderEditing}
          onSlidingComplete={this.onSliderEditEnd}
        />
        <Text style={styles.time}>{`${timeText(playSeconds)}/${timeText(duration)}`}</Text>
      </View>
    );
  }
}

/** Minutes and seconds; whole hours are left out. */
const timeText = (seconds: number) => Format.formatTime(seconds % 3600);

const THUMB = 12;
/** In the browser the slider takes its thumb's size as a style. */
const browserThumb = { thumbStyle: { width: THUMB, height: THUMB } } as object;

const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    marginHorizontal: 16,
    paddingRight: 14,
    borderRadius: 12,
    backgroundColor: Colour.accent,
  },
  button: { width: 48, height: 56, alignItems: 'center', justifyContent: 'center' },
  slider: { flex: 1, height: 40 },
  time: {
    marginLeft: 10,
    fontVariant: ['tabular-nums'],
    fontSize: Variable.font10,
    color: Variable.white,
  },
});
