/*
 * Gives the player's covers their contents: waiting for data, announcing a video, reporting a
 * failure and asking before mobile data is used. Each class supplies renderContent and builds on
 * VideoCover for being shown and hidden. What they say comes from their props and the parent
 * player; the mobile data question also keeps its checkbox in the Wifi store.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { Wifi } from '@/core/stores/Wifi';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { megabytesLeft, shortName } from '../rules';
import { CoverButton, VideoCover, Waiting, type CoverProps } from './VideoCover';

/** Playback waits for data. */
export class VideoLoading extends VideoCover {
  protected override renderContent() {
    return <Waiting text="努力加载中" />;
  }
}

/** What will play, until its first picture moves. */
export class VideoPlayNow extends VideoCover {
  protected override renderContent() {
    return (
      <>
        <Text style={styles.next} numberOfLines={1}>
          即将播放[{shortName(this.props.parent.videoName)}]
        </Text>
        <Waiting text="加载中" />
      </>
    );
  }
}

/** Stands in the player's place after a failure. */
export class VideoLoadError extends VideoCover<
  CoverProps & { isNoNet: boolean; onRetry: () => void }
> {
  /**
   * isNoNet changes only the message; the retry button is there in both cases.
   */
  protected override renderContent() {
    return (
      <>
        <Text style={styles.failure}>
          {this.props.isNoNet
            ? '当前网络不可用，请检查网络'
            : '视频播放失败或已下架，请点击重试 或 退出重进'}
        </Text>
        <CoverButton text="刷新重试" onPress={this.props.onRetry} />
      </>
    );
  }
}

type NoWifiProps = CoverProps & {
  /** The megabytes of the whole stream, if known. */
  size?: number;
  /**
   * Called by the button only, after the cover has been hidden. Ticking the checkbox doesn't call
   * it.
   */
  onAgree: () => void;
};

/** Asks before a video uses up the user's data plan. */
export class VideoNoWifi extends VideoCover<NoWifiProps> {
  protected override opacity = 0.9;

  /** Answered by the user, or by wifi: the controls come back. */
  override hide(): void {
    // hide() may also be called on a cover that isn't shown, and then the controls must not
    // appear. The question comes before super.hide(), so that it is answered by the state before
    // hiding.
    if (this.isShown) this.props.parent.autoShow();
    super.hide();
  }

  /** The consent for today. */
  private onCheck = () => {
    // The tick is stored at once, whether or not the user then presses the button. It lives in the
    // store and not in React state, so the cover has to be redrawn by hand.
    Wifi.record('isChecked', !Wifi.get('isChecked'));
    Wifi.update();
    this._refresh();
  };

  private onPress = () => {
    // Hiding comes first, so the controls are already called back when onAgree runs.
    this.hide();
    this.props.onAgree();
  };

  protected override renderContent() {
    // The cost is worked out anew at each drawing from the player's position: 21 megabytes at 150
    // of 200 seconds leave 5.25, shown as 6. While the duration is 0 the whole size is named, and
    // without a size the text names no number.
    const { size, parent } = this.props;
    const { duration, currentTime } = parent;
    const isChecked = Wifi.get('isChecked');
    return (
      <>
        <Text style={styles.cost}>
          {size
            ? `正在使用非WiFi网络，播完预计消耗${megabytesLeft(size, currentTime, duration)}M`
            : '省流继续观看'}
        </Text>
        <TouchableOpacity
          role="checkbox"
          aria-checked={isChecked}
          style={styles.consent}
          onPress={this.onCheck}
        >
          <IconFont
            name={isChecked ? 'NewChecked' : 'CheckboxDefault'}
            size={Variable.font16}
            color={isChecked ? Variable.light_oragge : Variable.white}
          />
          <Text style={styles.consentText}>今日非WiFi环境下自动播放</Text>
        </TouchableOpacity>
        <CoverButton text="继续播放" onPress={this.onPress} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  next: {
    marginBottom: 22.5,
    paddingHorizontal: 24,
    fontSize: Variable.font16,
    color: Variable.white,
  },
  failure: {
    marginBottom: 12,
    paddingHorizontal: 24,
    textAlign: 'center',
    fontSize: Variable.font14,
    lineHeight: 20,
    color: Variable.white,
  },
  cost: { fontSize: Variable.font16, color: Variable.white },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 6, padding: 13 },
  consentText: { fontSize: Variable.font12, color: '#fefefe', opacity: 0.8 },
});
