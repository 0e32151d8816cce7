import type { ScrollViewProps } from 'react-native';

/** Makes a scroll view tell where it is when the finger leaves it. */
export const onDragEnd = (heard: (offset: number) => void): ScrollViewProps => ({
  onScrollEndDrag: ({ nativeEvent }) => heard(nativeEvent.contentOffset.y),
});
