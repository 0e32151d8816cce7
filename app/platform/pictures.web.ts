/*
 * Does in a browser what `./pictures` does with files on a phone, using blobs under object URLs.
 * Captures and downloads both end in `keep`, which notes each address in the shared
 * `standIn.files`, and `deleteFile` works from that same list. Saving and downloading read their
 * address with `contentOf`, so a kept picture and a web one take the same path.
 */
import { Image } from 'react-native';

import type * as phone from './pictures';
import { phone as standIn, record } from './standIns';

export { pickPicture } from './picturePicker';

/** A "file" is a picture that the browser holds in memory under an address of its own. */
function keep(content: Blob): string {
  const uri = URL.createObjectURL(content);
  standIn.files.push(uri);
  return uri;
}

export const captureView: typeof phone.captureView = async (view, options = {}) => {
  const { format = 'jpg', quality = 0.8 } = options;
  const node = view.current as unknown as HTMLElement | null;
  if (!node) throw new Error('The view to capture is not mounted');
  const { default: html2canvas } = await import('html2canvas');
  // JPEG has no transparency, so clear parts get a white ground; a PNG keeps them clear.
  const canvas = await html2canvas(node, {
    canvas: canvasFor(node),
    useCORS: true,
    logging: false,
    backgroundColor: format === 'jpg' ? '#fff' : null,
    // Only html2canvas's copy of the document is changed, so the page in sight stays as it is.
    onclone: (_, copy) => copy.querySelectorAll('img').forEach(drawAsBackground),
  });
  const content = await new Promise<Blob | null>((resolve) =>
    canvas.toBlob(resolve, format === 'jpg' ? 'image/jpeg' : 'image/png', quality),
  );
  if (!content) throw new Error('The view is too large or too small to capture');
  return keep(content);
};

/** Browsers choose fonts by the language, which a canvas outside the page has to be told. */
function canvasFor(node: HTMLElement): HTMLCanvasElement {
  const { width, height } = node.getBoundingClientRect();
  const canvas = document.createElement('canvas');
  canvas.lang = document.documentElement.lang;
  // Rounded up before scaling: a view 300.4 wide at a ratio of 3 gets 301 * 3 = 903 pixels.
  canvas.width = Math.ceil(width) * devicePixelRatio;
  canvas.height = Math.ceil(height) * devicePixelRatio;
  return canvas;
}

/** html2canvas stretches pictures that are to be cropped or fitted, but not backgrounds. */
function drawAsBackground(picture: HTMLImageElement) {
  const { objectFit, objectPosition } = getComputedStyle(picture);
  if (objectFit !== 'cover' && objectFit !== 'contain') return;
  picture.style.background = `url("${picture.src}") ${objectPosition} / ${objectFit} no-repeat`;
  // Without this the stretched picture would be drawn over its own background. The line above has
  // to read `src` first.
  picture.removeAttribute('src');
}

export const askAlbumPermission: typeof phone.askAlbumPermission = async () => true;

/** The browser's album is its folder of downloads. */
export const saveToAlbum: typeof phone.saveToAlbum = async (uri) => {
  const picture = await contentOf(uri);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(picture);
  link.download = `${Date.now()}.${picture.type === 'image/png' ? 'png' : 'jpg'}`;
  link.click();
  record('saveToAlbum', { uri: link.href, type: picture.type, size: picture.size });
};

export const downloadFile: typeof phone.downloadFile = async (url) => keep(await contentOf(url));

export const deleteFile: typeof phone.deleteFile = async (uri) => {
  const place = standIn.files.indexOf(uri);
  // An address that `keep` never listed, or that was deleted before, ends here with -1.
  if (place < 0) return -1;
  standIn.files.splice(place, 1);
  URL.revokeObjectURL(uri);
  return 0;
};

export const pictureSize: typeof phone.pictureSize = (uri) =>
  new Promise((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject);
  });

async function contentOf(uri: string): Promise<Blob> {
  const reply = await fetch(uri);
  // `fetch` also resolves for a status such as 404, whose error page would otherwise pass for a
  // picture.
  if (!reply.ok) throw new Error(`${uri} answered ${reply.status}`);
  return reply.blob();
}
