import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';

export type PickedPicture = {
  path: string;
  width: number;
  height: number;
  /** Its name in the album, where the system tells it. */
  filename?: string;
};
export type PickOptions = {
  from?: 'album' | 'camera';
  /** The size in pixels to which the picture is cropped; the user chooses the part where the system lets them. */
  cropping?: { width: number; height: number };
  /** 0 to 1. */
  quality?: number;
};

const failure = (code: string, message: string) => Object.assign(new Error(message), { code });

/** Lets the user choose one picture. Fails with the code "E_PICKER_CANCELLED" when they don't. */
export async function pickPicture(options: PickOptions = {}): Promise<PickedPicture> {
  const { from = 'album', cropping, quality = 1 } = options;
  const picked = await choose(from, {
    mediaTypes: ['images'],
    allowsEditing: Boolean(cropping),
    aspect: cropping && [cropping.width, cropping.height],
  });
  if (picked.canceled) throw failure('E_PICKER_CANCELLED', 'No picture was chosen');

  const { uri, width, height, fileName } = picked.assets[0]!;
  const work = ImageManipulator.manipulate(uri);
  if (cropping) work.crop(middlePart({ width, height }, cropping)).resize(cropping);
  const picture = await work.renderAsync();
  const file = await picture.saveAsync({ compress: quality, format: SaveFormat.JPEG });
  return {
    path: file.uri,
    width: file.width,
    height: file.height,
    filename: fileName?.replace(/\.\w+$/, '.jpg'),
  };
}

async function choose(from: 'album' | 'camera', options: ImagePickerOptions) {
  if (from === 'album') return launchImageLibraryAsync(options);
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw failure('E_NO_CAMERA_PERMISSION', 'The camera may not be used');
  return launchCameraAsync(options);
}

type Size = { width: number; height: number };

/** The largest part of a picture with the wanted proportions. Not every system crops to them itself. */
function middlePart(picture: Size, wanted: Size) {
  const scale = Math.min(picture.width / wanted.width, picture.height / wanted.height);
  const width = Math.round(wanted.width * scale);
  const height = Math.round(wanted.height * scale);
  return {
    width,
    height,
    originX: Math.floor((picture.width - width) / 2),
    originY: Math.floor((picture.height - height) / 2),
  };
}
