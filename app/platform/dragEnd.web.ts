import type { ScrollViewProps } from 'react-native';

/** Without a turn for this long a mouse wheel has come to rest. */
const REST_MS = 120;

/** Browsers don't tell of drags: this is found out from the fingers and from the mouse wheel. */
export function onDragEnd(heard: (offset: number) => void): ScrollViewProps {
  let isDragged = false;
  let rest: ReturnType<typeof setTimeout>;
  const tell = (view: unknown) => heard((view as HTMLElement).scrollTop);
  const listeners = {
    onTouchStart: () => (isDragged = false),
    onTouchMove: () => (isDragged = true),
    onTouchEnd: ({ currentTarget }: { currentTarget: unknown }) => {
      if (isDragged) tell(currentTarget);
    },
    onWheel: ({ currentTarget }: { currentTarget: unknown }) => {
      clearTimeout(rest);
      rest = setTimeout(() => tell(currentTarget), REST_MS);
    },
  };
  return listeners as ScrollViewProps;
}
