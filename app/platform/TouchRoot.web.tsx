/** A browser needs none, and so starts without the gesture library: it comes with the first pager. */
export { View as TouchRoot } from 'react-native';
