/*
 * Draws the colour tokens of `Variable` as named swatches, three to a row.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

/** The design tokens that are colours. */
export default function Colours() {
  // `Variable` holds other tokens too, so the value decides: strings such as '#fff' or
  // 'rgba(0,0,0,0.5)' stay, while a font size, being a number, drops out.
  const colours = Object.entries(Variable).filter(
    (token): token is [string, string] => typeof token[1] === 'string' && /^(#|rgb)/.test(token[1]),
  );
  return (
    <View style={styles.page}>
      {colours.map(([name, colour]) => (
        <View key={name} style={styles.entry}>
          <View style={[styles.swatch, { backgroundColor: colour }]} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', padding: 12 },
  entry: { width: '33%', marginBottom: 8 },
  swatch: {
    height: 32,
    marginRight: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#ccc',
  },
  name: { fontSize: 10 },
});
