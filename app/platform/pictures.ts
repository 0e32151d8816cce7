import type { RefObject } from 'react';
import { Image, PermissionsAndroid, type View } from 'react-native';
import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { captureRef } from 'react-native-view-shot';

import { apiLevel, isAndroid } from './system';

export { pickPicture, type PickedPicture, type PickOptions } from './picturePicker';

/** Files are known by whole addresses, "file://…", as these functions give them. */
const fileOf = (uri: string) => new File(uri.startsWith('/') ? `file://${uri}` : uri);

/**
 * Draws a mounted view into a temporary file and gives its address. Give the view
 * `collapsable={false}`, or Android may have left it out.
 */
export async function captureView(
  view: RefObject<View | null>,
  options: { format?: 'jpg' | 'png'; quality?: number } = {},
): Promise<string> {
  return fileOf(await captureRef(view, { format: 'jpg', quality: 0.8, ...options })).uri;
}

/** From Android 11 on an app may add pictures to the album without being allowed to. */
const FREE_ALBUM_API_LEVEL = 30;

/**
 * Asks for the album's permission only where the system needs it, and says what is to be saved. False
 * when the user refused.
 */
export async function askAlbumPermission(what = '图片'): Promise<boolean> {
  if (!isAndroid) return (await requestPermissionsAsync(true)).granted;
  if (apiLevel() >= FREE_ALBUM_API_LEVEL) return true;
  const answer = await PermissionsAndroid.request(
    PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE!,
    {
      title: `需要保存${what}到相册`,
      message: `若没有权限不能正常保存${what}`,
      buttonPositive: '确定',
    },
  );
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

/** Puts a local picture into the photo album; fails when it can't or may not. */
export async function saveToAlbum(uri: string): Promise<void> {
  if (!(await askAlbumPermission())) throw new Error('The album may not be used');
  await Asset.create(fileOf(uri).uri);
}

let downloads = 0;

/** Loads a web picture or document into a temporary file and gives its address. */
export async function downloadFile(url: string): Promise<string> {
  const ending = /\.(png|gif|webp|pdf)(?=$|[?#])/i.exec(url)?.[0] ?? '.jpg';
  const file = new File(Paths.cache, `${Date.now()}-${downloads++}${ending}`);
  try {
    await File.downloadFileAsync(url, file);
    return file.uri;
  } catch (error) {
    await deleteFile(file.uri); // what had arrived
    throw error;
  }
}

/** 0 when the file is gone, -1 when there was none or it could not be deleted. */
export async function deleteFile(uri: string): Promise<0 | -1> {
  try {
    const file = fileOf(uri);
    if (!file.exists) return -1;
    file.delete();
    return 0;
  } catch {
    return -1;
  }
}

/** In pixels, of a local or a web picture. */
export const pictureSize = (uri: string): Promise<{ width: number; height: number }> =>
  Image.getSize(uri);
