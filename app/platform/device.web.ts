import { expo } from '../../app.json';
import { phone } from './standIns';

export const brand = (): string => phone.brand;
export const model = (): string => phone.model;
export const systemVersion = (): string => phone.systemVersion;
export const uniqueId = async (): Promise<string> => phone.deviceId;
export const readableVersion = (): string => `${expo.version}.${expo.android.versionCode}`;
