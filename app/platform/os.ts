import { Platform } from 'react-native';

/** The system whose rules the app follows. */
export const os: 'android' | 'ios' = Platform.OS === 'ios' ? 'ios' : 'android';
