import type { Base } from '@/core/Base';
import { pickPicture, type PickedPicture } from '@/platform/picturePicker';
import { isIOS } from '@/platform/system';

/** Lets the user choose a picture, of a quality from 0 to 1. Nothing when they have changed their mind. */
export async function choosePicture(
  sender: Base<object>,
  quality: number,
): Promise<PickedPicture | undefined> {
  try {
    return await pickPicture({ quality });
  } catch (error) {
    const { code } = error as { code?: string };
    if (code !== 'E_PICKER_CANCELLED') sender.showMsg('图片上传发生错误');
    return undefined;
  }
}

/**
 * Sends a picture to the service, whose words say what it is for. Answers with its address there, or with
 * nothing: then the user was told.
 */
export async function sendPicture(
  sender: Base<object>,
  { path, filename = '' }: PickedPicture,
  target: string,
): Promise<string | undefined> {
  const file = sender.createUploadFile(path, isIOS ? filename : String(Date.now()));
  const { result, data } = await sender.queryOnce<{ url: string }>('/image/v1/imgUpload', {
    file,
    target,
  });
  if (result?.error === 0 && data?.url) return data.url;
  sender.showMsg('图片上传失败');
  return undefined;
}
