/*
 * Shows a fixed notice in the middle of an otherwise empty page, with the given `name` in small
 * type below it; without a name that second line has no text.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/** Stands in for a page that is still to be built. */
export function UnderConstruction({ name }: { name?: string }) {
  return (
    <View style={styles.page}>
      <Text style={styles.title}>这个页面正在建设中</Text>
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Variable.white,
  },
  title: { fontSize: Variable.font17, color: Variable.greyish_brown },
  name: { marginTop: 8, fontSize: Variable.font12, color: Variable.warm_grey },
});
