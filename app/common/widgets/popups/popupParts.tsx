import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { Button, type ButtonProps } from '../parts/Button';

type CloseProps = { color?: string; onPress: () => void };

/** Closes a pop-up from the top right corner of its card. */
export function CardClose({ color = Variable.grey, onPress }: CloseProps) {
  return (
    <TouchableOpacity
      style={styles.close}
      accessibilityRole="button"
      accessibilityLabel="关闭"
      onPress={onPress}
    >
      <IconFont name="PopupClose" size={24} color={color} />
    </TouchableOpacity>
  );
}

type ContentProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** What a pop-up says. It scrolls where the window is too low for it; a mere text needs no more than itself. */
export function CardContent({ children, style }: ContentProps) {
  return (
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      style={styles.scroll}
      contentContainerStyle={style}
    >
      {typeof children === 'string' ? (
        <Text style={[styles.text, children.length > LONG && styles.longText]}>{children}</Text>
      ) : (
        children
      )}
    </ScrollView>
  );
}

/** The buttons under it, in sight however long the content is: side by side if their labels leave room. */
export function CardButtons({ buttons }: { buttons: ButtonProps[] }) {
  if (!buttons.length) return null;
  const isRow = buttons.length < 3 && buttons.every(({ text }) => text.length <= ROOM);
  return (
    <View style={[styles.buttons, isRow ? styles.row : styles.column]}>
      {buttons.map((button) => (
        <Button key={button.text} {...button} style={[isRow && styles.half, button.style]} />
      ))}
    </View>
  );
}

/** From this many characters on a text reads better with even beginnings of its lines. */
const LONG = 60;

const FONT = Variable.font16;
/** The characters that fit on each of two buttons. */
const ROOM = Math.floor((Variable.wWdith / 2 - 88) / FONT);

const styles = StyleSheet.create({
  close: { position: 'absolute', top: 0, right: 0, zIndex: 1, padding: 14 },
  scroll: { flexGrow: 0, flexShrink: 1 },
  text: {
    fontSize: FONT,
    lineHeight: 26,
    textAlign: 'center',
    color: Variable.black_three,
  },
  longText: { textAlign: 'left' },
  buttons: {
    gap: 12,
    marginTop: 'auto',
    paddingTop: 8,
    paddingHorizontal: 24,
    paddingBottom: 24,
  },
  row: { flexDirection: 'row' },
  /** The main one, which comes last, is on top. */
  column: { flexDirection: 'column-reverse' },
  half: { flex: 1, paddingHorizontal: 4 },
});
