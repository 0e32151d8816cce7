import { NativeModules } from 'react-native';

/** A native module of a vendor or of the app's own, or null when this build has none of that name. */
export const nativeModule = <T>(name: string): T | null => NativeModules[name] ?? null;
