import type { ReactElement } from 'react';

/** A QR picture of a text. */
export declare function QrCode(props: {
  value: string;
  size: number;
  color?: string;
}): ReactElement;
