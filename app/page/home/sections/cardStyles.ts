import { StyleSheet } from 'react-native';

import { Variable } from '@/design/Variable';

/** The look that all sections of the feed share: a title on the page's ground over a white card. */
export const cardStyles = StyleSheet.create({
  section: { marginTop: 24, marginHorizontal: 12 },
  card: { marginTop: 12, borderRadius: 12, backgroundColor: Variable.white },
});
