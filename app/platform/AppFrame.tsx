import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';

import { isIOS } from './system';

/**
 * The place of the app in the phone's window, as what lies inside learns it from the safe area. Android
 * draws its navigation bar and the keyboard over the window's lower end: there the app ends above them,
 * so that no screen needs to think of it.
 */
export function AppFrame({ children }: { children: ReactNode }) {
  if (isIOS)
    return <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>;
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.window}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <SafeAreaView edges={['bottom']} style={styles.app}>
          <SafeAreaProvider>{children}</SafeAreaProvider>
        </SafeAreaView>
      </SafeAreaProvider>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#fff' },
  app: { flex: 1 },
});
