import type { AppState } from './appLife';
import { pressBack } from './backChain';
import { watchBackKey } from './browserBackKey';
import { emit, on } from './events';
import { record } from './standIns';

export { BackLayer, onBackPress } from './backChain';

let state: AppState = 'active';
/** Set while the app is out of sight though the page is not. */
let left = false;

function change(next: AppState): void {
  if (next === state) return;
  state = next;
  emit('phone:appStateChange', state);
}

on('phone:appState', change);
document.addEventListener('visibilitychange', () =>
  change(document.hidden || left ? 'background' : 'active'),
);

export const onAppState = (listener: (state: AppState) => void): (() => void) =>
  on('phone:appStateChange', listener);

/** `?link=` in the address, encoded, is the link that the app was opened with. */
export async function getInitialLink(): Promise<string | null> {
  return new URLSearchParams(location.search).get('link');
}

/** Links arrive as a message { link } from this site's own pages, or as the address's hash, encoded. */
export const onLink = (listener: (url: string) => void): (() => void) => on('phone:link', listener);

window.addEventListener('message', ({ data, origin }) => {
  const link: unknown = data?.link;
  if (origin === location.origin && typeof link === 'string') emit('phone:link', link);
});
window.addEventListener('hashchange', () => {
  const link = decoded(location.hash.slice(1));
  // Taken off the address, so that the same link can come again.
  history.replaceState(history.state, '', location.pathname + location.search);
  if (link) emit('phone:link', link);
});

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

export async function openAddress(url: string): Promise<boolean> {
  record('openAddress', { url });
  if (/^(tel|sms|mailto):/i.test(url)) {
    location.href = url;
    return true;
  }
  if (!/^https?:\/\//i.test(url)) return false;
  const page = window.open(url, '_blank');
  if (page) page.opener = null;
  return page !== null;
}

export function exitApp(): void {
  record('exitApp');
  leave('应用已退出，点按重新打开', () => location.reload());
}

/** Covers the page as the phone's home screen would. */
function leave(text: string, comeBack: () => void): void {
  if (left) return;
  left = true;
  const cover = document.createElement('button');
  cover.textContent = text;
  cover.style.cssText =
    'position:fixed;inset:0;z-index:10001;border:0;outline:0;background:#1f2329;color:#fff;font:16px sans-serif';
  cover.onclick = () => {
    left = false;
    cover.remove();
    comeBack();
  };
  document.body.append(cover);
  change('background');
}

watchBackKey(() => {
  if (left) return false;
  if (!pressBack()) leave('应用在后台，点按返回', () => change('active'));
  return true;
});
