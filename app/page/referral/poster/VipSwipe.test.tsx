import { render } from '@testing-library/react';
import { createRef, type ReactElement, type RefObject } from 'react';

import * as pictures from '@/platform/pictures';

import { VipSwipe } from './VipSwipe';

jest.mock('@/common/widgets/media/CacheImage', () => ({
  ...jest.requireActual('@/common/widgets/media/CacheImage'),
  CacheImage: () => null,
}));
jest.mock('@/common/widgets/tabs/Pager', () => ({
  Pager: ({ pages }: { pages: ReactElement[] }) => pages,
}));

test.each([
  [0, /^我是小满妈妈长按识别/],
  [1, /学习的 第12天/],
  [2, /，邀请你加入Venlora/],
])('the poster at place %s is the one that is shared', async (place, text) => {
  const swipe = createRef<VipSwipe>();
  const sharer = {
    name: '小满妈妈',
    level: 4,
    wx_qr_code: '/qr.png',
    blue: { income: 58, invite_num: 1 },
    registerDay: 12,
  };
  render(<VipSwipe ref={swipe} sharer={sharer} />);
  jest.spyOn(swipe.current!, 'getCurrentIndex').mockReturnValue(place);
  const capture = jest.spyOn(pictures, 'captureView').mockReset().mockResolvedValue('blob:poster');

  await swipe.current!.getShotWX()!.toShare({});
  const [view] = capture.mock.calls[0]! as unknown as [RefObject<HTMLElement>];
  expect(view.current.textContent).toMatch(text);
});
