import { Alert } from 'react-native';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

/** A system alert. Without buttons it has one, "确定"; dismissable by the back key unless told otherwise. */
export function alert(
  title: string,
  message?: string,
  buttons: AlertButton[] = [{ text: '确定' }],
  { dismissable = true }: { dismissable?: boolean } = {},
): void {
  Alert.alert(title, message, buttons, { cancelable: dismissable });
}

/** Draws alerts where the system has none of its own; mounted once, above everything. */
export function AlertHost() {
  return null;
}
