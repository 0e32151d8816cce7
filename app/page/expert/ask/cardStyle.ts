import type { ViewStyle } from 'react-native';

import { Variable } from '@/design/Variable';

/** What a question's answers stand on. */
export const cardStyle: ViewStyle = {
  marginTop: 12,
  paddingHorizontal: 16,
  paddingVertical: 8,
  borderRadius: 10,
  backgroundColor: Variable.white,
};
