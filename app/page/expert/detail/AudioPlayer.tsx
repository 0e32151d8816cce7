import Slider from '@react-native-community/slider';
import { StyleSheet, Text, TouchableOpacity, View, type ImageURISource } from 'react-native';

import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { alert } from '@/platform/alert';
import { loadAudio, type AudioPlayer as Sound } from '@/platform/audio';
import {
  hidePlaybackNotification,
  showPlaybackNotification,
} from '@/platform/playbackNotification';
import { Images } from '@/res/images';

import type { ExpertQuestionDetailRecord } from '../records';
import { audioAddress, getAudioTimeString } from './audioRules';

type Props = {
  id: number | string;
  data: ExpertQuestionDetailRecord;
  /** In place of playing, for who may not listen. */
  onShowAddVip: () => void;
};

const LOOK_MS = 100;

/** Plays a recorded answer. It goes on while the phone is locked or another screen lies over this one. */
export class AudioPlayer extends Area<Props> {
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
  }

  private get duration() {
    return this.ownDuration ?? this.props.data.link_duration ?? 0;
  }

  private follow = () => {
    if (!this.sound || this.playState !== 'playing' || this.sliderEditing) return;
    this.playSeconds = this.sound.position();
    this._refresh();
  };

  play = (): void => {
    GA.event('expert', 'EVENT_CLICK_EXPERT_PLAY');
    if (!this.props.data.link_access) this.props.onShowAddVip();
    else if (this.sound) this.start(this.sound);
    else if (!this.isLoading) void this.load();
  };

  private async load() {
    this.isLoading = true;
    this.showMsg('正在缓冲，请稍后...');
    try {
      const sound = await loadAudio(audioAddress(this.props.data.link, this.props.id));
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
    void showPlaybackNotification(this.props.data.summary || '专家支招');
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
          disabled={!this.props.data.link_access}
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
        <Text style={styles.time}>
          {`${getAudioTimeString(playSeconds)}/${getAudioTimeString(duration)}`}
        </Text>
      </View>
    );
  }
}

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
    backgroundColor: '#FF995B',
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
