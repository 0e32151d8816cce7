import { deleteFile } from '@/platform/pictures';

/** Temporary files: captured posters and downloaded pictures. */
export class FsManager {
  /** 0 when the file was deleted, -1 when there was none or it could not be; never fails. */
  static remove = (path: string): Promise<0 | -1> => deleteFile(path);
}
