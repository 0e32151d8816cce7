/*
 * Runs `playbackError` over rows of message, given code, expected code and expected text, where
 * null means that the message comes back unchanged.
 */
import { playbackError } from './playbackError';

test.each([
  ['Source error https://api.example.com/v.m3u8?us=TOKEN&s=1', undefined, '', 'Source error'],
  ['(CoreMediaErrorDomain error -12312.)', undefined, '-12312', null],
  ['（“CoreMediaErrorDomain”错误-12312。）', undefined, '-12312', null],
  ['"file:///data/v.mp4" can not be read', 4, '4', '" can not be read'],
])('%s', (message, given, code, rest) => {
  const error = playbackError(message, given);
  expect(error).toEqual({ code, message: rest ?? message });
});
