import { loadAsync } from 'expo-font';

/** Makes a font file known under a family name, for the `fontFamily` of any text. */
export async function loadFont(family: string, file: number | string): Promise<void> {
  await loadAsync(family, file);
}
