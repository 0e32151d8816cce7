/*
 * Checks which posted texts the browser's `WebView` passes on and which address it gives as their
 * sender. Each test opens a framed page, posts through the page's own channel or by a hand-made
 * message event, then compares what `onMessage` got.
 */
import { act, render } from '@testing-library/react';

import { WebView } from './WebView';

type Page = Window & { ReactNativeWebView: { postMessage(text: string): void } };

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

function open() {
  const onMessage = jest.fn();
  const { container } = render(
    <WebView source={{ uri: 'http://localhost/page' }} onMessage={onMessage} />,
  );
  const page = container.querySelector('iframe')!.contentWindow as Page;
  // The view hands messages on from a timer, so the timers must run before the calls are read;
  // without that every list would be empty.
  const heard = () => {
    act(() => jest.runAllTimers());
    return onMessage.mock.calls.map(([{ data, url }]) => [data, url]);
  };
  // The spread comes last, so a test can replace the frame's window as the source.
  const post = (message: MessageEventInit) =>
    window.dispatchEvent(new MessageEvent('message', { source: page, ...message }));
  return { page, post, heard };
}

test('a page of this site posts through the channel, with its own address', () => {
  const { page, heard } = open();
  page.ReactNativeWebView.postMessage('{"action":"back"}');
  expect(heard()).toEqual([['{"action":"back"}', page.location.href]]);
});

test('a page of another host is named by its origin, whatever it claims and wherever the frame is now', () => {
  const { post, heard } = open();
  post({ data: '{"url":"http://localhost/"}', origin: 'https://elsewhere.example' });
  expect(heard()).toEqual([['{"url":"http://localhost/"}', 'https://elsewhere.example']]);
});

test('only texts of the shown page itself count', () => {
  const { post, heard } = open();
  post({ data: 'from a frame inside the page', origin: 'http://localhost', source: window });
  post({ data: { action: 'back' }, origin: 'http://localhost' });
  expect(heard()).toEqual([]);
});
