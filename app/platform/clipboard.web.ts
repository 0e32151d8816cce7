import * as Clipboard from 'expo-clipboard';

/** What this page copied last: browsers let a page read the clipboard only with the user's leave. */
let copied = '';

export async function getText(): Promise<string> {
  try {
    const name = 'clipboard-read' as PermissionName;
    const { state } = await navigator.permissions.query({ name });
    // The app reads the clipboard on its own at start; that must not raise the browser's question.
    return state === 'granted' ? await navigator.clipboard.readText() : copied;
  } catch {
    return copied;
  }
}

export async function setText(text: string): Promise<void> {
  const done = await Clipboard.setStringAsync(text).catch(() => false);
  // Where the browser can't copy nothing, forgetting the text is enough.
  if (!done && text) throw new Error('The browser refused to copy the text');
  copied = text;
}
