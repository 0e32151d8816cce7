/*
 * Keeps the open alerts in a list outside React and draws the last of them above the app. `alert`
 * can be called from anywhere: it appends to the list, and `change` wakes the host, which reads
 * the list anew. Closing takes the last one off, so the alert beneath it shows again. Alerts
 * opened before the host is mounted wait in the list.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import type * as phone from './alert';
import { BackLayer, onBackPress } from './backChain';
import { TopLayer } from './TopLayer';

type Shown = {
  title: string;
  message?: string;
  /**
   * The texts serve as React keys, so they must differ within one alert.
   */
  buttons: phone.AlertButton[];
  dismissable: boolean;
};

/** Open alerts; the newest is seen. */
let open: Shown[] = [];
const listeners = new Set<() => void>();

/**
 * Needs a new array each time: React compares the lists by identity and would not redraw after a
 * push into the old one.
 */
function change(next: Shown[]): void {
  open = next;
  listeners.forEach((listener) => listener());
}

/**
 * Defined once out here, as a new function on each render would make React subscribe again.
 */
const follow = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

export const alert: typeof phone.alert = (
  title,
  message,
  buttons = [{ text: '确定' }],
  { dismissable = true } = {},
) => change([...open, { title, message, buttons, dismissable }]);

export function AlertHost() {
  const shown = useSyncExternalStore(follow, () => open).at(-1);
  return <TopLayer>{shown && <AlertCard key={open.length} {...shown} />}</TopLayer>;
}

function AlertCard({ title, message, buttons, dismissable }: Shown) {
  // Removes the last alert, which is the one this card shows.
  const close = () => change(open.slice(0, -1));
  // With `dismissable` false the alert stays, and only its buttons close it.
  const dismiss = () => {
    if (dismissable) close();
    return true;
  };
  // Registered anew after each render, so that the handler knows the current `dismissable`.
  useEffect(() => onBackPress(dismiss, BackLayer.alerts));
  return (
    <View style={styles.page}>
      <Pressable style={StyleSheet.absoluteFill} onPress={dismiss} accessible={false} />
      <View style={styles.card} role="alertdialog" aria-modal aria-label={title}>
        <Text style={styles.title}>{title}</Text>
        {Boolean(message) && <Text style={styles.message}>{message}</Text>}
        <View style={[styles.buttons, buttons.length > 2 && styles.stacked]}>
          {buttons.map(({ text, style, onPress }) => (
            <Pressable
              key={text}
              role="button"
              style={styles.button}
              onPress={() => {
                // Closing comes first because `onPress` may open another alert. The other way
                // round, the new one would be last in the list and be removed in place of this
                // one.
                close();
                onPress?.();
              }}
            >
              <Text style={[styles.label, style && styles[style]]}>{text}</Text>
            </Pressable>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The last three are looked up by a button's `style` and must keep those names.
 */
const styles = StyleSheet.create({
  page: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 40,
    backgroundColor: 'rgba(0,0,0,0.45)',
  },
  card: {
    width: '100%',
    maxWidth: 320,
    paddingTop: 24,
    paddingHorizontal: 24,
    paddingBottom: 12,
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  title: { fontSize: 18, fontWeight: '600', color: '#222' },
  message: { marginTop: 12, fontSize: 15, lineHeight: 22, color: '#555' },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: 18, gap: 8 },
  stacked: { flexDirection: 'column', alignItems: 'flex-end' },
  button: { minWidth: 64, paddingVertical: 10, paddingHorizontal: 12, alignItems: 'center' },
  label: { fontSize: 16, fontWeight: '600', color: '#FF904D' },
  default: {},
  cancel: { color: '#888' },
  destructive: { color: '#e5484d' },
});
