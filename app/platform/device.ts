import * as Application from 'expo-application';
import * as Device from 'expo-device';

import { isIOS } from './system';

/** Facts about the phone. Callers ask for them only after the user has agreed to the privacy policy. */
export const brand = (): string => Device.brand ?? '';
export const model = (): string => Device.modelName ?? '';
export const systemVersion = (): string => Device.osVersion ?? '';

/** An id of this installation's device (iOS: the vendor id). Empty when the phone gives none. */
export const uniqueId = async (): Promise<string> =>
  (isIOS ? await Application.getIosIdForVendorAsync() : Application.getAndroidId()) ?? '';

/** Version name and build number joined by ".", as in "2.0.2.187". */
export const readableVersion = (): string =>
  `${Application.nativeApplicationVersion}.${Application.nativeBuildVersion}`;
