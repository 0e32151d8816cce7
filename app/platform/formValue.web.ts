import type { FilePart } from './http';

/** The content of a blob: or data: address as a file. */
export async function formValue({ uri, name, type }: FilePart): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name, { type });
}
