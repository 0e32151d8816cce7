import { alert } from './alert';
import { readableSize } from './readableSize';
import { phone, record } from './standIns';

export const notificationsAllowed = async (): Promise<boolean> => phone.notificationsAllowed;

/** The app is out of sight while the settings are open, and asks again when it comes back. */
export function openNotificationSettings(): void {
  phone.setAppState('background');
  const choose = (allowed: boolean) => () => {
    phone.notificationsAllowed = allowed;
    phone.setAppState('active');
  };
  const buttons = [
    { text: '关闭', onPress: choose(false) },
    { text: '允许', onPress: choose(true) },
  ];
  alert('模拟：系统设置', '允许应用发送通知？', buttons, { dismissable: false });
}

export const cacheSize = async (): Promise<string> => readableSize(phone.cacheBytes);

export async function clearCache(): Promise<void> {
  record('clearCache');
  phone.cacheBytes = 0;
}
