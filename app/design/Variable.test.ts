/*
 * Checks font sizes, stretch factors and status bar height on various simulated phones.
 */
import type * as System from '@/platform/system';

/**
 * `Variable` measures the phone while its module loads, so each case needs a fresh copy: the
 * registry is emptied, the system mocked with `doMock`, which isn't lifted and can use `phone`,
 * and the module required last.
 */
function variableOn(phone: Partial<Record<keyof typeof System, unknown>>) {
  jest.resetModules();
  jest.doMock('@/platform/system', () => ({
    isIOS: false,
    windowSize: () => ({ width: 414, height: 896 }),
    fontScale: () => 1,
    statusBarHeight: () => 30,
    hasNotch: () => false,
    ...phone,
  }));
  return (require('./Variable') as typeof import('./Variable')).Variable;
}

// 14 / 1.3 is 10.8 and rounds to 11; 12 / 0.85 is 14.1 and rounds to 14.
test.each([
  [1, { font12: 12, font14: 14, font16: 16, font75: 75 }],
  [1.3, { font14: 11, font16: 12 }],
  [0.85, { font12: 14 }],
])('with a system font scale of %s, texts keep their size', (scale, sizes) => {
  expect(variableOn({ fontScale: () => scale })).toMatchObject(sizes);
});

test.each([
  ['an iPhone with a notch', { isIOS: true, hasNotch: () => true }, 44],
  ['another iPhone', { isIOS: true }, 24],
  ['an Android phone', {}, 30],
])('the status bar of %s', (_phone, system, barHeight) => {
  expect(variableOn(system)).toMatchObject({ barHeight, scaleH: 896 / 667, scaleW: 414 / 375 });
});
