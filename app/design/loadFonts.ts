import { loadFont } from '@/platform/fonts';

/**
 * Loads the icon font; draw nothing before, or icons show as empty squares. A font that can't be
 * had doesn't keep the app from starting.
 */
export async function loadFonts(): Promise<void> {
  await loadFont('iconfont', require('@/res/iconfont.ttf')).catch(() => undefined);
}
