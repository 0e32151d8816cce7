import * as Clipboard from 'expo-clipboard';

/** The text on the clipboard, or '' when it can't be read. */
export async function getText(): Promise<string> {
  try {
    // Asking first spares iPhone users the question whether the app may paste.
    return (await Clipboard.hasStringAsync()) ? await Clipboard.getStringAsync() : '';
  } catch {
    return '';
  }
}

/** Fails when the text could not be copied. */
export async function setText(text: string): Promise<void> {
  if (!(await Clipboard.setStringAsync(text))) throw new Error('The clipboard refused the text');
}
