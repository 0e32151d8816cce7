import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** The pages of a PDF document, one below the other. */
export declare function PdfView(props: {
  uri: string;
  style?: StyleProp<ViewStyle>;
  onLoad?: (pages: number) => void;
  onError?: () => void;
}): ReactElement;
