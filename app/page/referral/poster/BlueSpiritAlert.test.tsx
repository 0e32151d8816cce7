import { act, fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import { BlueSpirit } from '@/core/stores/BlueSpirit';
import * as system from '@/platform/alert';
import * as clipboard from '@/platform/clipboard';
import { phone } from '@/platform/standIns';
import { WeChatSdk } from '@/platform/wechat';

import { BlueSpiritAlert } from './BlueSpiritAlert';

test.each([
  ['关闭', true, { copies: 0, opens: 0, alerts: 0 }],
  ['去分享', false, { copies: 0, opens: 0, alerts: 1 }],
  ['去分享', true, { copies: 1, opens: 1, alerts: 0 }],
])('%s, with WeChat: %s', async (button, hasWeChat, { copies, opens, alerts }) => {
  phone.hasWeChat = hasWeChat;
  const copy = jest.spyOn(clipboard, 'setText').mockReset().mockResolvedValue();
  const open = jest.spyOn(WeChatSdk, 'openApp').mockReset().mockResolvedValue(true);
  const alert = jest.spyOn(system, 'alert').mockReset().mockReturnValue();
  const invitation = createRef<BlueSpiritAlert>();
  render(<BlueSpiritAlert ref={invitation} />);

  act(() => invitation.current!.show({ phone: 100_001, blueShareSource: 'hb' }));
  await act(async () => fireEvent.click(await screen.findByText(button)));

  expect(copy).toHaveBeenCalledTimes(copies);
  expect(open).toHaveBeenCalledTimes(opens);
  expect(alert.mock.calls).toEqual(Array(alerts).fill(['尚未安装应用']));
  if (copies) expect(copy).toHaveBeenCalledWith(BlueSpirit.getShareMsg());
});
