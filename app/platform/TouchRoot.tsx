/** The view around everything that follows the user's fingers. */
export { GestureHandlerRootView as TouchRoot } from 'react-native-gesture-handler';
