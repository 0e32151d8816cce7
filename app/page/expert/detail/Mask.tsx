import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

type Props = {
  /** Its upper edge fades in over the first lines of the answer. */
  isOverText: boolean;
  /** Opens the poster whose share unlocks the answer; none when it can't. */
  onShare?: () => void;
};

/** Stands in place of a locked answer, with the ways to open it. */
export class Mask extends Area<Props> {
  private onVip = () => {
    GA.event('expert', 'EVENT_CLICK_EXPERT_BUY_VIP');
    this.naviTo('VipHome');
  };

  override renderArea() {
    const { isOverText, onShare } = this.props;
    return (
      <View style={[styles.mask, isOverText && styles.over]}>
        {isOverText && (
          <LinearGradient colors={['rgba(255,255,255,0)', Variable.white]} style={styles.fade} />
        )}
        <View style={styles.panel}>
          <Text style={styles.text}>育儿难题不要慌，专家倾心帮你忙</Text>
          <Button
            text="加入陪跑营解锁全部锦囊"
            color={Colour.accent}
            style={styles.button}
            onPress={this.onVip}
          />
          {onShare && (
            <Button
              outlined
              text="分享可解锁"
              color={Colour.accent}
              style={styles.button}
              onPress={onShare}
            />
          )}
        </View>
      </View>
    );
  }
}

const WIDTH = Variable.wWdith;

const styles = StyleSheet.create({
  /** Down to the end of the screen. */
  mask: { flexGrow: 1 },
  over: { marginTop: -75 },
  fade: { height: (WIDTH * 96) / 750 },
  panel: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 13,
    paddingTop: 16,
    paddingBottom: 40,
    backgroundColor: Variable.white,
  },
  text: { fontSize: Variable.font14, color: Variable.dark_grey },
  button: { width: WIDTH - 108, height: 42 },
});
