import { StyleSheet, Text } from 'react-native';

import { Variable } from '@/design/Variable';

/** What a screen is good for, before anything was found. */
export const SearchHint = ({ text }: { text: string }) => <Text style={styles.hint}>{text}</Text>;

const styles = StyleSheet.create({
  hint: {
    marginTop: 80,
    textAlign: 'center',
    fontSize: Variable.font13,
    color: Variable.basalt_grey,
  },
});
