import { StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { Area } from '@/core/Area';
import { AutoPlay } from '@/core/stores/AutoPlay';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { every } from '@/platform/backgroundTimer';

const SECONDS = 3;

type Props = {
  /** A lesson follows in this course, or another course after it. */
  hasLesson: boolean;
  hasCourse: boolean;
  /** The user sees the end of the lesson, or listens to it: nothing else is to be interrupted. */
  isAttended: () => boolean;
  onNext: () => void;
  onReply: () => void;
};

/** After a lesson: once more, or on to the next one, which comes by itself unless the user has that off. */
export class VideoFinish extends Area<Props> {
  private times = SECONDS;

  protected override didMount() {
    this.whenLeaving(every(1000, this.timeDown));
  }

  private goesOn(): boolean {
    return AutoPlay.get('autoPlay') && (this.props.hasLesson || this.props.hasCourse);
  }

  private timeDown = () => {
    if (!this.goesOn() || !this.props.isAttended()) return;
    this.times--;
    if (this.times > 0) this._refresh();
    else {
      this.times = SECONDS;
      this.props.onNext();
    }
  };

  override renderArea() {
    const { hasLesson, onNext, onReply } = this.props;
    return (
      <View style={finishCover}>
        <View style={styles.column}>
          {this.goesOn() && (
            <Text style={styles.countdown}>
              <Text style={styles.times}>{this.times}</Text>秒后播放下一节
            </Text>
          )}
          <FinishButton text="重新播放" icon="ReplyNew" onPress={onReply} />
        </View>
        {hasLesson && !AutoPlay.get('autoPlay') && (
          <FinishButton text="播放下一节" icon="Next" onPress={onNext} />
        )}
      </View>
    );
  }
}

type ButtonProps = { text: string; icon: IconName; onPress: () => void };

/** What the user may do after a video. */
export const FinishButton = ({ text, icon, onPress }: ButtonProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.button} onPress={onPress}>
    <IconFont name={icon} size={16} color={Variable.light_oragge} />
    <Text style={styles.text}>{text}</Text>
  </TouchableOpacity>
);

export const finishCover: ViewStyle = {
  ...StyleSheet.absoluteFill,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  gap: 24,
  backgroundColor: 'rgba(0,0,0,0.7)',
};

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 14 },
  countdown: { fontSize: Variable.font14, fontWeight: 'bold', color: Variable.white },
  times: { color: Variable.light_oragge },
  button: {
    minWidth: 107,
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 16,
    borderRadius: 21,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(255,255,255,0.3)',
    backgroundColor: Variable.black_two,
  },
  text: { fontSize: Variable.font14, color: Variable.white },
});
