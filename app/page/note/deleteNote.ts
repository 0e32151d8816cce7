import type { Base } from '@/core/Base';

/** Deletes one of the user's notes and tells when that has failed. */
export async function deleteNote(asker: Base<object>, id: number | string): Promise<boolean> {
  const { result } = await asker.submit('/column/v1/notes_delete', { id });
  if (result.error !== 0) asker.showMsg('删除失败，请稍后再试');
  return result.error === 0;
}
