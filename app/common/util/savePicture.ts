import type { Base } from '@/core/Base';
import { askAlbumPermission, downloadFile, saveToAlbum } from '@/platform/pictures';

import { FsManager } from './FsManager';

/** Puts a picture from the net into the photo album and tells the user how that went. */
export async function savePicture(
  screen: Pick<Base, 'showMsg'>,
  url: string,
  saved: string,
): Promise<void> {
  let file = '';
  try {
    if (!(await askAlbumPermission())) {
      screen.showMsg('权限获取失败，图片未保存！');
      return;
    }
    file = await downloadFile(url);
    await saveToAlbum(file);
    screen.showMsg(saved);
  } catch {
    screen.showMsg('图片保存失败！');
  } finally {
    if (file) await FsManager.remove(file);
  }
}
