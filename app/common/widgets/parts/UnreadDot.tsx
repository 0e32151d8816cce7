import { StyleSheet, View } from 'react-native';

import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

/** On an upper corner of the view around it: there is something new. */
export const UnreadDot = ({ corner = 'right' }: { corner?: 'left' | 'right' }) => (
  <View style={[styles.dot, { [corner]: -1 }]} />
);

const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    top: -1,
    width: 10,
    height: 10,
    borderRadius: 5,
    borderWidth: 1,
    borderColor: Variable.white,
    backgroundColor: Colour.alert,
  },
});
