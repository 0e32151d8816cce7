import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { MultilineTextInput } from '@/common/widgets/forms/MultilineTextInput';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

const CHOICES: { aim: number; text: string; icon: IconName; chosenIcon: IconName }[] = [
  { aim: 1, text: '有用', icon: 'Like', chosenIcon: 'Liked' },
  { aim: 2, text: '没有用', icon: 'Dislike', chosenIcon: 'Disliked' },
];

type Props = {
  id: number | string;
  appraise?: number;
  /** The service has taken the choice. */
  onAppraise: (appraise: number) => void;
};

/** Whether the answer was useful. */
export class AppraiseFooter extends Area<Props> {
  private tapped = { aim: 0, selected: false };

  onLike(aim: number, selected: boolean): void {
    GA.event('expert', 'EVENT_CLICK_EXPERTS_COMMENT', 'type', aim === 1 ? 1 : 0);
    this.tapped = { aim, selected };
    this.sendLast();
  }

  private sendLast = MultilineTextInput.debounce(() => void this.send(this.tapped), 300);

  private async send({ aim, selected }: typeof this.tapped) {
    const { result, data } = await this.queryOnce<{ ret?: unknown }>('/expert/v1/appraise', {
      id: this.props.id,
      aim,
      type: selected ? -1 : 1,
    });
    if (result?.error === 0 && data?.ret) this.props.onAppraise(selected ? -1 : aim);
    else this.showMsg('操作失败，请稍后再试');
  }

  override renderArea() {
    return <View style={styles.bar}>{CHOICES.map(this.renderChoice)}</View>;
  }

  private renderChoice = ({ aim, text, icon, chosenIcon }: (typeof CHOICES)[number]) => {
    const selected = this.props.appraise === aim;
    const color = selected ? Colour.accent : Variable.basalt_grey;
    return (
      <TouchableOpacity
        key={aim}
        style={styles.choice}
        accessibilityRole="button"
        aria-pressed={selected}
        onPress={() => this.onLike(aim, selected)}
      >
        <IconFont name={selected ? chosenIcon : icon} size={18} color={color} />
        <Text style={[styles.text, { color }]}>{text}</Text>
      </TouchableOpacity>
    );
  };
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    paddingHorizontal: 8,
    backgroundColor: Variable.white,
  },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    padding: 14,
    paddingHorizontal: 10,
  },
  text: { fontSize: Variable.font13 },
});
