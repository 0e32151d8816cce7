import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type HtmlViewProps = {
  html: string;
  /** The width that pictures may take. */
  width: number;
  textStyle?: StyleProp<TextStyle>;
  /** Styles by tag name. */
  tagStyles?: Record<string, TextStyle>;
  onLink?: (url: string) => void;
  onPicture?: (url: string, all: string[]) => void;
};

/** Rich text. Scripts and event handlers are dropped; only http and https links are handed on. */
export declare function HtmlView(props: HtmlViewProps): ReactElement;
