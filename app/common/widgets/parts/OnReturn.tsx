import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/** Tells each time the user comes back to this screen from another one. */
export function OnReturn({ onReturn }: { onReturn: () => void }) {
  const hasBeenShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenShown.current) onReturn();
      hasBeenShown.current = true;
    }, [onReturn]),
  );
  return null;
}
