import { StyleSheet } from 'react-native';

import { Variable } from '@/design/Variable';

/** The white cards of the tab. */
export const panelStyles = StyleSheet.create({
  panel: {
    width: Variable.wWdith - 24,
    marginTop: 12,
    borderRadius: 8,
    backgroundColor: Variable.white,
  },
});
