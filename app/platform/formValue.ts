import { File } from 'expo-file-system';

import type { FilePart } from './http';

/** A local file in the form that the phone's `fetch` reads when it sends a multipart form. */
export async function formValue({ uri, name, type }: FilePart): Promise<Blob> {
  const part = { name, type, bytes: () => new File(uri).bytes() };
  return part as unknown as Blob;
}
