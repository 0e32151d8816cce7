/*
 * Checks how pictures load, fail and recover, and how a note is drawn and saved as a poster.
 * Failures are made by troubling the media path or by leaving requests open, and are lifted again
 * within the test to see the recovery. What happens inside the page is recorded there by small
 * scripts and read back at the end.
 */
import { expect, test } from './harness';

test('a poster is saved when all its pictures are there', async ({ app }) => {
  await app.openSignedIn({ link: 'orlesk://NoteDetail?noteID=1' });
  await app.sees('二胎家庭的公平课');
  // The note is already on screen, so the fault meets the pictures that are loaded for the poster.
  await app.trouble({ path: '/media/*', status: 500 });
  await app.page.getByRole('button', { name: '分享' }).tap();
  await app.tap('保存图片');
  await app.sees('图片加载失败，请重试');
  // A poster with gaps must not reach the album; after the retry exactly one has been saved.
  expect(await app.deeds('saveToAlbum')).toEqual([]);
  await app.endTrouble();
  await app.tap('保存图片');
  await app.sees('图片保存成功');
  expect(await app.deeds('saveToAlbum')).toHaveLength(1);
});

test('a poster has the letters of the screen', async ({ app }) => {
  // The patch has to be in place before the app loads, or text could be drawn unmeasured.
  await app.page.addInitScript(() => {
    const { fillText } = CanvasRenderingContext2D.prototype;
    const drawn: Record<string, number[]> = {};
    Object.assign(window, { drawn });
    CanvasRenderingContext2D.prototype.fillText = function (text, ...place) {
      const onScreen = Object.assign(document.createElement('span'), { textContent: text });
      onScreen.style.cssText = `position: absolute; white-space: pre; font: ${this.font}`;
      document.body.append(onScreen);
      // Each text keeps a pair: its width on the canvas and its width as a span in the same font.
      // A text drawn twice keeps the later pair.
      drawn[text] = [this.measureText(text).width, onScreen.getBoundingClientRect().width];
      onScreen.remove();
      // The original method is called with the same context, so the poster is still drawn.
      fillText.call(this, text, ...place);
    };
  });
  await app.openSignedIn({ link: 'orlesk://NoteDetail?noteID=1' });
  await app.page.getByRole('button', { name: '分享' }).tap();
  await app.tap('保存图片');
  await app.sees('图片保存成功');
  const drawn = await app.page.evaluate(
    () => (window as unknown as { drawn: Record<string, [number, number]> }).drawn,
  );
  // Without this check the loop below would pass with nothing drawn at all.
  expect(Object.keys(drawn)).not.toEqual([]);
  for (const [text, [width, onScreen]] of Object.entries(drawn))
    expect(width, text).toBeCloseTo(onScreen, 0);
});

test('pictures that failed come with the next load', async ({ app }) => {
  await app.trouble({ path: '/media/*', status: 500 });
  await app.openSignedIn({ link: 'orlesk://ArticleList' });
  const pictures = app.page.locator('img[src*="/media/"]').filter({ visible: true });
  // A count of zero holds at once, before anything could load, so the test first gives the
  // pictures a second to appear.
  await app.page.waitForTimeout(1000);
  await expect(pictures).toHaveCount(0);
  await app.endTrouble();
  await app.pullDown('每天十五分钟，和孩子一起读书');
  await expect(pictures.first()).toBeVisible();
});

test('pictures that still load survive a visit to another screen', async ({ app }) => {
  // The handler neither fulfils nor continues the request, so the avatars stay in loading for the
  // whole test.
  await app.page.route('**/media/avatar/*', () => {}); // never answers
  await app.openSignedIn();
  await app.sees('直播预告');
  // The picture's view takes the end of any transition for that of its own fading.
  const ended = await app.page.evaluateHandle(() => {
    const properties: string[] = [];
    addEventListener('transitionend', ({ target, propertyName }) => {
      if (target instanceof HTMLImageElement) properties.push(propertyName);
    });
    return properties;
  });
  await app.tap('全部课程');
  await expect(app.text('直播预告')).toBeHidden();
  await app.back();
  await app.sees('直播预告');
  // An absence can't be waited for: half a second lets a late transition end before the list is
  // read.
  await app.page.waitForTimeout(500);
  expect(await ended.jsonValue()).toEqual([]);
});
