import { Image, StyleSheet, Text } from 'react-native';

import { Dialog } from '@/common/widgets/popups/Dialog';
import type { ModalBoxSettings } from '@/common/widgets/popups/ModalBox';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

type Props = {
  /** Speaks of listening in place of asking. */
  isDetail?: boolean;
  onClose?: () => void;
};

/** Tells that the experts are there for camp members, and leads to the membership. */
export class ExpertPopup extends Dialog<Props> {
  override selfProps(): ModalBoxSettings {
    return { ...super.selfProps(), style: { backgroundColor: 'rgba(40,37,37,0.9)' } };
  }

  override onClose() {
    super.onClose();
    this.param.onClose?.();
  }

  /** Outlives the pop-up, whose screen may be left meanwhile. */
  onPressBtn = (): void => {
    this.hide();
    setTimeout(() => this.naviTo('VipHome'), 300);
  };

  override buttons() {
    return [{ text: '立即升级', color: ['#E86536', '#F39E67'] as const, onPress: this.onPressBtn }];
  }

  override renderTop() {
    return <Image source={Images.popup_expert} style={styles.picture} />;
  }

  override renderBody() {
    const wish = this.param.isDetail ? '回听' : '提问';
    return (
      <Text style={styles.text}>
        {`本期专家陪伴为高级会员尊享\n请升级为高级会员再进行${wish}哦~`}
      </Text>
    );
  }
}

const WIDTH = 0.55 * (Variable.wWdith - 80);

const styles = StyleSheet.create({
  /** Stands out above the card. */
  picture: {
    width: WIDTH,
    height: (WIDTH * 140) / 162,
    marginTop: -0.4 * WIDTH,
    alignSelf: 'center',
  },
  /** Each of the two sentences fits on its line, on narrow phones too. */
  text: {
    marginHorizontal: -14,
    textAlign: 'center',
    fontSize: Variable.wWdith < 360 ? Variable.font14 : Variable.font16,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_three,
  },
});
