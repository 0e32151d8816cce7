import { applicationId } from 'expo-application';
import { Directory, Paths } from 'expo-file-system';
import { Image } from 'expo-image';
import { clearVideoCacheAsync } from 'expo-video';
import { Linking, PermissionsAndroid } from 'react-native';

import { jpushSdk } from './push';
import { readableSize } from './readableSize';
import { apiLevel, isAndroid } from './system';

export async function notificationsAllowed(): Promise<boolean> {
  if (apiLevel() >= 33) {
    return PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
  }
  // Without the push service no notification can reach the user.
  return new Promise((answer) =>
    jpushSdk ? jpushSdk.isNotificationEnabled(answer) : answer(false),
  );
}

export function openNotificationSettings(): void {
  const opened = isAndroid
    ? Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
        { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
      ])
    : Linking.openURL('app-settings:root=NOTIFICATIONS_ID');
  opened.catch(() => Linking.openSettings());
}

/** A readable size such as "3.2MB". */
export const cacheSize = async (): Promise<string> => readableSize(Paths.cache.size ?? 0);

/** Android's pictures and videos keep a journal there while the app runs; they empty themselves. */
const KEPT = ['image_manager_disk_cache', 'ExpoVideoCache'];

export async function clearCache(): Promise<void> {
  await Image.clearDiskCache();
  await clearVideoCacheAsync().catch(() => undefined); // not while a player is open
  const entries = new Directory(Paths.cache).list();
  entries.filter(({ name }) => !KEPT.includes(name)).forEach((entry) => entry.delete());
}
