import type { Base } from '@/core/Base';
import { pickPicture } from '@/platform/picturePicker';
import { isIOS } from '@/platform/system';

type Wishes = {
  /** What the picture is for, in the service's words. */
  target: string;
  /** 0 to 1. */
  quality: number;
  /** The user has chosen: from now on they wait. */
  onSend: () => void;
};

/**
 * Lets the user choose a picture and sends it to the service. Answers with its address there, or with
 * nothing: then the user has changed their mind or was told what went wrong.
 */
export async function sendPicture(
  sender: Base<object>,
  { target, quality, onSend }: Wishes,
): Promise<string | undefined> {
  try {
    const { path, filename = '' } = await pickPicture({ quality });
    onSend();
    const file = sender.createUploadFile(path, isIOS ? filename : String(Date.now()));
    const { result, data } = await sender.queryOnce<{ url: string }>('/image/v1/imgUpload', {
      file,
      target,
    });
    if (result?.error === 0 && data?.url) return data.url;
    sender.showMsg('图片上传失败');
  } catch (error) {
    const { code } = error as { code?: string };
    if (code !== 'E_PICKER_CANCELLED') sender.showMsg('图片上传发生错误');
  }
  return undefined;
}
