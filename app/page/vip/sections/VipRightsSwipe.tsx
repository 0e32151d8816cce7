/*
 * Pages through pictures of the benefits, one tall card at a time, with a join button over each
 * card. The inherited carousel supplies the data and the paging; this class adjusts its settings
 * and draws a page. Strips at the sides hint at further cards.
 */
import { StyleSheet, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { CycleImage } from '@/common/widgets/tabs/CycleImage';
import { Variable } from '@/design/Variable';

import type { VipRight } from '../records';

/** The benefits of a membership, a card each. */
export class VipRightsSwipe extends CycleImage<VipRight, { onJoin: () => void }> {
  /**
   * The inherited settings are spread first, so the two given here win over them.
   */
  override selfProps() {
    return { ...super.selfProps(), autoplayTimeout: 10, showsPagination: false };
  }

  /**
   * The ends have no strip on their outer side: of three cards, index 0 shows the right one, 1
   * both and 2 the left.
   */
  override renderOne({ url }: VipRight, index: number) {
    return (
      <View style={styles.page}>
        {index > 0 && <View style={[styles.neighbour, styles.left]} />}
        <View style={styles.panel}>
          <CacheImage source={{ uri: url }} resizeMode="stretch" style={styles.picture} />
        </View>
        {index < this.getData().length - 1 && <View style={[styles.neighbour, styles.right]} />}
        <Button
          text="立即加入享会员权益"
          color={['#FF7A5C', '#E5392F']}
          style={styles.button}
          onPress={this.props.onJoin}
        />
      </View>
    );
  }
}

/** Under a tall title bar there is less room than that. */
const height = { height: Variable.wHeight - 78, maxHeight: '98%' } as const;

/**
 * Panel and strips share `height`, which keeps their tops level. The panel leaves 22.5 on each
 * side; a strip takes 12.5 of it and 10 stay as a gap.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
  panel: {
    ...height,
    width: Variable.wWdith - 45,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Variable.white,
    boxShadow: '0 0 12px rgba(214,160,40,0.35)',
  },
  picture: {
    flex: 1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    overflow: 'hidden',
  },
  neighbour: {
    ...height,
    position: 'absolute',
    bottom: 0,
    width: 12.5,
    backgroundColor: Variable.white,
  },
  left: { left: 0, borderTopRightRadius: 12 },
  right: { right: 0, borderTopLeftRadius: 12 },
  button: { position: 'absolute', bottom: 36, width: Variable.wWdith - 105 },
});
