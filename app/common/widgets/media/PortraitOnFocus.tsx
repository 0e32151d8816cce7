import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { getOrientation, lockOrientation } from '@/platform/screen';
import { isIOS } from '@/platform/system';

/** iPhones can come back from a full-screen video lying on their side: stands the screen up again. */
export function PortraitOnFocus() {
  useFocusEffect(
    useCallback(() => {
      if (isIOS && getOrientation() === 'landscape') lockOrientation('portrait');
    }, []),
  );
  return null;
}
