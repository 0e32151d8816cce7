import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { BackButton } from '@/core/views/BackButton';
import type { IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

export type TitleBarProps = {
  /** Or what takes its place, such as tabs. */
  title: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  isClear?: boolean;
  /** Of title and arrow, in place of white on a clear bar and black on a white one. */
  color?: string;
  /** Further buttons, beside the back arrow at the left and at the right end. */
  left?: ReactNode;
  right?: ReactNode;
  /** None for a screen that nobody can leave. */
  backIcon?: IconName | 'none';
  /** In place of leaving the screen. */
  onBack?: () => void;
};

/** The white title bar of every screen; or, over a dark picture, a clear one. */
export class PlainTitleBar extends Area<TitleBarProps> {
  override renderArea() {
    const { title, titleStyle, isClear, left, right, backIcon, onBack } = this.props;
    const { color = isClear ? Variable.white : Variable.black_two } = this.props;
    return (
      <View style={[styles.bar, !isClear && styles.white]}>
        <View style={styles.row}>
          {typeof title === 'string' ? (
            <Text
              style={[styles.title, { color }, titleStyle]}
              numberOfLines={1}
              accessibilityRole="header"
            >
              {title}
            </Text>
          ) : (
            title
          )}
          <View style={styles.back}>
            {backIcon !== 'none' && (
              <BackButton
                name={backIcon}
                size={Variable.font26}
                color={color}
                iconStyle={styles.arrow}
                onPress={onBack}
              />
            )}
            {left}
          </View>
          {right ? <View style={styles.right}>{right}</View> : null}
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: { height: TAB_HEADER_HEIGHT, justifyContent: 'flex-end' },
  white: { backgroundColor: Variable.white },
  row: { height: 44, justifyContent: 'center' },
  title: {
    marginHorizontal: 70,
    textAlign: 'center',
    fontSize: Variable.font18,
    fontWeight: '600',
  },
  arrow: { marginLeft: 13 },
  back: { position: 'absolute', left: 0, height: 44, flexDirection: 'row', alignItems: 'center' },
  right: { position: 'absolute', right: 0, height: 44, justifyContent: 'center' },
});
