import type { RefObject } from 'react';
import type { View } from 'react-native';

/** Draws a mounted view into a temporary file and gives its address. */
export declare function captureView(
  view: RefObject<View | null>,
  options?: { format?: 'jpg' | 'png'; quality?: number },
): Promise<string>;

/** Asks for the album's permission only where the system needs it. False when the user refused. */
export declare function askAlbumPermission(): Promise<boolean>;
/** Puts a local picture into the photo album; fails when it can't. */
export declare function saveToAlbum(uri: string): Promise<void>;

/** Loads a web picture or document into a temporary file and gives its address. */
export declare function downloadFile(url: string): Promise<string>;
/** 0 when the file is gone, -1 when it could not be deleted. */
export declare function deleteFile(uri: string): Promise<0 | -1>;
export declare function pictureSize(uri: string): Promise<{ width: number; height: number }>;

export type PickedPicture = {
  path: string;
  width: number;
  height: number;
  size: number;
  mime: string;
};
export type PickOptions = {
  from?: 'album' | 'camera';
  cropping?: { width: number; height: number };
  quality?: number;
};
/** Fails with the code "E_PICKER_CANCELLED" when the user closes the picker. */
export declare function pickPicture(options?: PickOptions): Promise<PickedPicture>;
