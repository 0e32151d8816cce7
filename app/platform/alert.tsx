import type { ReactElement } from 'react';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

/** A system alert. Without buttons it has one, "确定"; dismissable by the back key unless told otherwise. */
export declare function alert(
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: { dismissable?: boolean },
): void;

/** Draws alerts where the system has none of its own; mounted once, above everything. */
export declare function AlertHost(): ReactElement | null;
