/*
 * Prints a medal's title and description with a share button beneath, all from props and without
 * state of its own.
 */
import { StyleSheet, Text } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';

/**
 * `isLit` only changes the button's look: when false it turns from orange to `white_two` at half
 * opacity. `onShare` is handed over in both cases.
 */
type Props = { title: string; desc?: string; isLit: boolean; onShare: () => unknown };

/** What a medal is given for, and the way to share it. */
export const MedalText = ({ title, desc, isLit, onShare }: Props) => (
  <>
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.desc}>{desc}</Text>
    <Button
      text="去分享"
      outlined
      color={isLit ? Variable.light_oragge : Variable.white_two}
      style={[styles.share, !isLit && styles.dim]}
      onPress={onShare}
    />
  </>
);

/**
 * `dim` stands after `share` in the style array and adds only opacity.
 */
const styles = StyleSheet.create({
  title: {
    marginTop: 20,
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '600',
    color: Variable.white,
  },
  desc: {
    marginTop: 8,
    marginHorizontal: 40,
    fontSize: Variable.font12,
    lineHeight: 18,
    textAlign: 'center',
    color: 'rgba(255,255,255,0.8)',
  },
  share: { width: 173, height: 42, marginTop: 50, backgroundColor: 'transparent' },
  dim: { opacity: 0.5 },
});
