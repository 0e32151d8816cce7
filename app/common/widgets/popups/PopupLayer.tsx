import {
  createContext,
  Fragment,
  useCallback,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';

type Raise = (key: string, box: ReactNode) => void;

const RaiseContext = createContext<Raise | undefined>(undefined);

/**
 * Shows the pop-ups that cover the whole screen above its children, the newest on top. The root
 * component lays one around the screens; toast, wheel and alerts are drawn after it and so lie above.
 * The system's own modal window can't do this: it would cover the toast.
 */
export function PopupLayer({ children }: { children?: ReactNode }) {
  const [boxes, setBoxes] = useState<ReadonlyMap<string, ReactNode>>(new Map());
  const raise = useCallback<Raise>((key, box) => {
    setBoxes((shown) => {
      const next = new Map(shown);
      if (box) next.set(key, box);
      else next.delete(key);
      return next;
    });
  }, []);
  return (
    <RaiseContext value={raise}>
      <View style={styles.layer}>
        {children}
        {[...boxes].map(([key, box]) => (
          <Fragment key={key}>{box}</Fragment>
        ))}
      </View>
    </RaiseContext>
  );
}

/** Draws its children on the nearest `PopupLayer`, or in place where there is none. */
export function Raised({ children }: { children: ReactNode }) {
  const raise = useContext(RaiseContext);
  const key = useId();
  useLayoutEffect(() => raise?.(key, children), [raise, key, children]);
  useLayoutEffect(() => () => raise?.(key, null), [raise, key]);
  return raise ? null : children;
}

const styles = StyleSheet.create({ layer: { flex: 1 } });
