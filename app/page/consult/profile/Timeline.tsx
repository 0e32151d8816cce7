/*
 * Lists texts along a dashed rail, at first no more than FOLDED of them, with a toggle beneath
 * when there are more. Whether it is open is the component's own state, so two timelines on a page
 * fold independently.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Variable } from '@/design/Variable';

const FOLDED = 3;

/** Certificates or trainings, one under the other. */
export function Timeline({ label, texts }: { label: string; texts: string[] }) {
  const [isOpen, setOpen] = useState(false);
  // Three texts fit and get no toggle; a fourth brings it, and three stay in sight until it is
  // pressed.
  const isLong = texts.length > FOLDED;
  // The rail is drawn from shown, not from texts, so the dashes also end at the third entry while
  // the list is folded.
  const shown = isOpen ? texts : texts.slice(0, FOLDED);
  return (
    <View style={styles.timeline}>
      <Text style={styles.label}>{label}</Text>
      {shown.map((text, place) => (
        <View key={place} style={styles.entry}>
          <View style={styles.rail}>
            <View style={styles.ring} />
            {place < shown.length - 1 && <View style={styles.dashes} />}
          </View>
          <Text style={styles.text} numberOfLines={1}>
            {text}
          </Text>
        </View>
      ))}
      {isLong && (
        <Text style={styles.toggle} accessibilityRole="button" onPress={() => setOpen(!isOpen)}>
          {isOpen ? '收起' : '展开'}
        </Text>
      )}
    </View>
  );
}

/**
 * The dashes fill what an entry's fixed height leaves: 40 - 8 above - 8 for the ring - 4 of
 * margins = 20. The ring's middle lies at 12, half the text's line height of 24.
 */
const styles = StyleSheet.create({
  timeline: { marginBottom: 16 },
  label: {
    width: 40,
    marginBottom: 12,
    lineHeight: 20,
    textAlign: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    fontSize: Variable.font11,
    color: Variable.white,
    backgroundColor: Variable.light_oragge,
  },
  entry: { height: 40, flexDirection: 'row' },
  rail: { width: 20, alignItems: 'center', paddingTop: 8 },
  ring: {
    width: 8,
    height: 8,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: Variable.light_oragge,
  },
  dashes: {
    flex: 1,
    marginVertical: 2,
    borderLeftWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#D0DAE4',
  },
  text: { flex: 1, fontSize: Variable.font14, lineHeight: 24, color: Variable.black_five },
  toggle: { paddingLeft: 20, fontSize: Variable.font13, lineHeight: 24, color: '#538CFF' },
});
