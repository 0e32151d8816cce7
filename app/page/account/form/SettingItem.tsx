/*
 * Wraps `ListItem` with the look of the settings pages. The `ref` is passed straight to the
 * `ListItem`, so an owner can change a row without redrawing its page.
 */
import type { Ref } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { ListItem } from '@/common/widgets/forms/ListItem';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  /** To show another text with `refresh`. */
  ref?: Ref<ListItem>;
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  isLast?: boolean;
  /**
   * Without it the row has no arrow.
   */
  onPress?: () => void;
};

/** A row of the settings. An arrow tells that a tap leads on. */
export const SettingItem = ({
  ref,
  label,
  labelStyle,
  text,
  textStyle,
  isLast,
  onPress,
}: Props) => (
  <ListItem
    ref={ref}
    labelText={label}
    leftTextStyle={[styles.label, labelStyle]}
    text={text}
    textStyle={[styles.text, textStyle]}
    headerContent={
      onPress && <IconFont name="RightArrow" size={12} color={Variable.pinkish_grey} />
    }
    showSeparator={!isLast}
    onPress={onPress}
  />
);

/**
 * Callers' styles come later in the arrays and win: a bold `labelStyle` keeps this size and
 * colour.
 */
const styles = StyleSheet.create({
  label: { fontSize: Variable.font14, color: Variable.black_five },
  text: { fontSize: Variable.font14 },
});
