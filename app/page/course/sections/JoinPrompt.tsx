/*
 * Covers its container with a dark layer that states a refusal line by line, with a button below
 * if the refusal names one. The lines serve as React keys, so no two in one refusal may be the
 * same.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Variable } from '@/design/Variable';

import type { Refusal } from '../rules';

/**
 * `onPress` is required even for a refusal without a button, where nothing calls it.
 */
type Props = Refusal & { onPress: () => void };

/** Lies over a dark picture: why the course can't be watched, and what opens it. */
export const JoinPrompt = ({ lines, button, onPress }: Props) => (
  <View style={styles.prompt}>
    {lines.map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
    {button && (
      <TouchableOpacity
        style={styles.button}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={onPress}
      >
        <Text style={styles.buttonText}>{button} →</Text>
      </TouchableOpacity>
    )}
  </View>
);

/**
 * The top padding takes part in the centring: 48 points there move the text and button 24 below
 * the middle of the picture.
 */
const styles = StyleSheet.create({
  prompt: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: 48, // the buttons of the page or the player
    paddingHorizontal: 12,
    backgroundColor: 'rgba(0,0,0,0.8)',
  },
  line: {
    fontSize: Variable.font13,
    lineHeight: 22,
    textAlign: 'center',
    color: Variable.white,
  },
  button: {
    height: 42,
    marginTop: 16,
    paddingHorizontal: 28,
    justifyContent: 'center',
    borderRadius: 21,
    backgroundColor: Variable.light_oragge,
  },
  buttonText: { fontSize: Variable.font15, fontWeight: '600', color: Variable.white },
});
