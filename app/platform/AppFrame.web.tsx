export { SafeAreaProvider as AppFrame } from 'react-native-safe-area-context';
