/*
 * Draws a row with a label on the left, a value on the right, and optionally a separator and
 * content beneath. Most of it is read from `param`, where a choice made with `refresh` shows up,
 * while the label prefers the props. The component around the row can decide about the dot and the
 * content through methods of its own, which go before the row's settings.
 */
import type { ReactNode } from 'react';
import {
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Area } from '@/core/Area';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import { Hr } from './Hr';

type Props = {
  labelText?: string;
  leftTextStyle?: StyleProp<TextStyle>;
  /** Left of the label. */
  icon?: IconName;
  iconColor?: string;
  iconSize?: number;
  iconStyle?: StyleProp<TextStyle>;
  /** A dot after the label: something new. */
  showTip?: boolean;
  msgStyle?: StyleProp<ViewStyle>;
  /** The value, at the right end. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** After the value: an arrow, a picture, a switch. */
  headerContent?: ReactNode;
  headerStyle?: StyleProp<ViewStyle>;
  showSeparator?: boolean;
  /** Under the row. */
  content?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The row doesn't fade while it is pressed. */
  feedback?: boolean;
  /**
   * Without it the row is a plain view, with neither fading nor the role of a button.
   */
  onPress?: () => void;
};

/** What the owner of a row may decide at each drawing. */
type Owner = { showTip?(): boolean; _renderContent?(): ReactNode };

/** A row of a form or of settings. A choice is shown with `refresh({ text, textStyle })`. */
export class ListItem extends Area<Props> {
  /**
   * The cast checks nothing: the parent may have neither method, so each use asks first.
   */
  private owner = this.parent as Owner | undefined;

  /** A reload may bring the owner another value. */
  override componentDidUpdate({ text: before }: Props) {
    const { text, textStyle } = this.props;
    // Compares with the props before, not with what is shown: after a choice of '妈妈' another
    // drawing with '未选择' changes nothing, but one with '爸爸' replaces it. Without this condition
    // every update would undo the choice. A new `textStyle` goes along only with a new text.
    if (text !== before) this.refresh({ text, textStyle });
  }

  /**
   * Reads the handler at the press, so the one that `param` holds by then is called.
   */
  onPressItem = () => this.param.onPress?.();

  override renderArea() {
    const { style, feedback, onPress, content } = this.param;
    // An owner with `_renderContent` decides alone: `content` is no fallback, even when the method
    // returns nothing. The content is part of the touchable, so a tap on it counts as a press of
    // the row unless something inside takes it.
    const body = (
      <>
        {this._renderChild()}
        {this._renderSeparator()}
        {this.owner?._renderContent ? this.owner._renderContent() : content}
      </>
    );
    return (
      <View style={styles.column}>
        {onPress ? (
          <TouchableOpacity
            style={style}
            activeOpacity={feedback ? 1 : 0.5}
            accessibilityRole="button"
            onPress={this.onPressItem}
          >
            {body}
          </TouchableOpacity>
        ) : (
          <View style={style}>{body}</View>
        )}
      </View>
    );
  }

  _renderChild() {
    const { text, textStyle, headerStyle, icon, iconColor, iconSize, iconStyle } = this.param;
    // The defaults apply only to undefined: a label in the props wins over `param`, even an empty
    // one. `headerContent` comes from the props alone, so `refresh` can't change it.
    const {
      labelText = this.param.labelText,
      leftTextStyle = this.param.leftTextStyle,
      headerContent,
    } = this.props;
    return (
      <View style={[styles.header, headerStyle]}>
        <View style={styles.left}>
          {icon && (
            <IconFont
              name={icon}
              color={iconColor ?? Variable.pinkish_grey}
              size={iconSize}
              style={iconStyle}
            />
          )}
          <Text style={[styles.label, leftTextStyle]}>{labelText}</Text>
          {this.hasTip() && <View style={[styles.tip, this.param.msgStyle]} />}
        </View>
        <View style={styles.right}>
          <Text style={[styles.value, textStyle]}>{text}</Text>
          {headerContent}
        </View>
      </View>
    );
  }

  /**
   * The owner's answer counts even when it is false; `showTip` of the row is asked only when the
   * owner has no such method.
   */
  private hasTip() {
    return this.owner?.showTip ? this.owner.showTip() : this.param.showTip;
  }

  _renderSeparator() {
    return this.param.showSeparator && <Hr lineStyle={styles.separator} />;
  }
}

const styles = StyleSheet.create({
  column: { width: '100%', paddingLeft: 15, backgroundColor: Variable.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 49.5,
    paddingVertical: 6,
    paddingRight: 20,
  },
  /** The value wraps before the label does. */
  left: { flexDirection: 'row', alignItems: 'center', maxWidth: '70%' },
  right: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 5 },
  label: {
    flexShrink: 1,
    marginLeft: 9,
    marginRight: 5,
    fontSize: Variable.font16,
    color: Variable.black,
  },
  value: {
    flexShrink: 1,
    textAlign: 'right',
    fontSize: Variable.font15,
    color: Variable.warm_grey,
  },
  tip: {
    alignSelf: 'flex-start',
    width: 7,
    height: 7,
    marginTop: 2,
    borderRadius: 3.5,
    backgroundColor: Variable.brownish_orange,
  },
  separator: { backgroundColor: Variable.light_grey },
});
