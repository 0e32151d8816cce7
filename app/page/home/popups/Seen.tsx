import { useFocusEffect } from '@react-navigation/native';

/**
 * Stands in a pop-up of Home, which may wait under another screen. Tells whenever it is drawn that the user sees it:
 * one that is left open overnight counts for the new day, too.
 */
export function Seen({ onSeen }: { onSeen: () => void }) {
  useFocusEffect(() => onSeen());
  return null;
}
