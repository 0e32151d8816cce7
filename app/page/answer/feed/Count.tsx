import { Image, StyleSheet, Text, View, type ImageSourcePropType } from 'react-native';

import { Variable } from '@/design/Variable';

type Props = {
  picture: ImageSourcePropType;
  number: number;
  /** What is counted, for who listens to the screen. */
  label: string;
};

/** How many parents care about a question, or have answered it. */
export const Count = ({ picture, number, label }: Props) => (
  <View style={styles.count} accessibilityLabel={`${number}${label}`}>
    <Image source={picture} style={styles.icon} />
    <Text style={styles.number}>{number}</Text>
  </View>
);

const styles = StyleSheet.create({
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
  number: { fontSize: Variable.font12, color: Variable.warm_grey },
});
