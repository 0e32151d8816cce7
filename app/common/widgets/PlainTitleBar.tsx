/*
 * Draws a white bar with a centred one-line title and a back button over its left end.
 */
import { StyleSheet, Text, View } from 'react-native';

import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { BackButton } from '@/core/views/BackButton';
import { Variable } from '@/design/Variable';

/** The white title bar of screens that draw their own. */
export class PlainTitleBar extends Area<{ title: string }> {
  /**
   * The 44-point row sits at the bottom of the bar, so any height beyond that stays as white space
   * above it.
   */
  override renderArea() {
    return (
      <View style={styles.bar}>
        <View style={styles.row}>
          <Text style={styles.title} numberOfLines={1}>
            {this.props.title}
          </Text>
          <View style={styles.back}>
            <BackButton
              size={Variable.font26}
              color={Variable.black_two}
              iconStyle={styles.arrow}
            />
          </View>
        </View>
      </View>
    );
  }
}

/**
 * `back` is positioned absolutely and takes no room in the row, so the title stays centred on the
 * bar. The margin of 70 on both sides keeps a long title off the button: a bar 360 wide leaves it
 * 220.
 */
const styles = StyleSheet.create({
  bar: { height: TAB_HEADER_HEIGHT, justifyContent: 'flex-end', backgroundColor: Variable.white },
  row: { height: 44, justifyContent: 'center' },
  title: {
    marginHorizontal: 70,
    textAlign: 'center',
    fontSize: Variable.font18,
    fontWeight: '600',
    color: Variable.black_two,
  },
  arrow: { marginLeft: 13 },
  back: { position: 'absolute', left: 0, top: 0, bottom: 0, justifyContent: 'center' },
});
