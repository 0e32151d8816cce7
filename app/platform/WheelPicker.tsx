import type { ReactElement } from 'react';

export type WheelColumn = string[];
export type WheelOptions = {
  /** The labels of each column for the present choice; asked again after every movement. */
  columns: (chosen: string[]) => WheelColumn[];
  selected: string[];
  title?: string;
  confirmText?: string;
  cancelText?: string;
  confirmColor?: string;
  cancelColor?: string;
  onConfirm?: (chosen: string[]) => void;
  onCancel?: (chosen: string[]) => void;
  onMove?: (chosen: string[]) => void;
};

/** The app's one wheel, above every pop-up. */
export declare const WheelPicker: {
  open(options: WheelOptions): void;
  hide(): void;
  isOpen(): boolean;
};

/** Draws the wheel; mounted once by the root component. */
export declare function WheelPickerHost(): ReactElement | null;
