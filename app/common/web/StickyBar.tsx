import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  title?: string;
  hideShare?: boolean;
  /** Gets true, to tell this button from the phone's back key. */
  onPress: (fromBar: true) => void;
  onPressShare?: () => void;
};

/** The title bar above a web page. */
export class StickyBar extends Area<Props> {
  override renderArea() {
    const { title, hideShare } = this.props;
    const { onPress, onPressShare } = this.param;
    return (
      <View style={styles.bar}>
        <View style={styles.row}>
          <Text style={styles.title} numberOfLines={1}>
            {title || 'Venlora'}
          </Text>
          {button('返回', 'Arrow', styles.back, () => onPress(true))}
          {!hideShare && button('分享', 'ShareNew', styles.share, () => onPressShare?.())}
        </View>
      </View>
    );
  }
}

const button = (label: string, icon: IconName, style: object, onPress: () => void) => (
  <TouchableOpacity
    style={[styles.button, style]}
    hitSlop={10}
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
  >
    <IconFont name={icon} size={Variable.font26} color={Variable.black_two} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: {
    width: '100%',
    height: TAB_HEADER_HEIGHT,
    justifyContent: 'flex-end',
    backgroundColor: Variable.white,
    zIndex: 1,
    elevation: 3,
    shadowColor: '#000',
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 3,
  },
  row: { height: 44, alignItems: 'center', justifyContent: 'center' },
  title: {
    width: Variable.wWdith - 110,
    fontSize: Variable.font17,
    fontWeight: '500',
    textAlign: 'center',
    color: Variable.black_three,
  },
  button: { position: 'absolute', height: 35, justifyContent: 'center' },
  back: { left: 15, width: 50 },
  share: { right: 15 },
});
