/*
 * Fills in the pull title bar of the personal tab with a title, a message button on the left and a
 * settings button on the right. The unread mark is read from RedDot whenever the bar's properties
 * are built, and a HOMETIPS event asks for a refresh so that it is read again. Both buttons lead
 * on through the parent tab.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';

import type { TitleBarProps } from '@/common/widgets/bars/PlainTitleBar';
import { PullTitleBar } from '@/common/widgets/bars/PullTitleBar';
import { UnreadDot } from '@/common/widgets/parts/UnreadDot';
import { RedDot } from '@/core/RedDot';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { SectionProps } from './SectionProps';

/** Leads to the messages and the settings. */
export class PersonalTitleBar extends PullTitleBar<Pick<SectionProps, 'parent'>> {
  protected override readonly clearHeight = 24;

  protected override didMount() {
    super.didMount();
    // Nothing here keeps a copy of the unread state, so without this refresh a change in RedDot
    // would not by itself redraw the bar.
    this.listen('HOMETIPS', () => this._refresh());
  }

  /**
   * An arrow field keeps its `this` when it is handed over as a bare onPress.
   */
  private openMessages = () => this.props.parent.enter('通知', 'PersonalMessage');

  private openSettings = () => this.props.parent.enter('设置', 'PersonalSetUp');

  protected override title() {
    return '我的';
  }

  protected override barProps(): Partial<TitleBarProps> {
    // Read once for both the dot and the spoken label, so that what is seen and what a screen
    // reader says agree.
    const hasNews = RedDot.show(RedDot.MSG);
    return {
      color: Variable.black_five,
      backIcon: 'none',
      left: (
        <TouchableOpacity
          style={styles.left}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={hasNews ? '消息，有未读' : '消息'}
          onPress={this.openMessages}
        >
          <IconFont name="Msg" size={24} color={Variable.black_five} />
          {hasNews && <UnreadDot />}
        </TouchableOpacity>
      ),
      right: (
        <TouchableOpacity
          style={styles.right}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel="设置"
          onPress={this.openSettings}
        >
          <Image source={Images.icon_personal_setup} style={styles.settings} />
        </TouchableOpacity>
      ),
    };
  }
}

const styles = StyleSheet.create({
  left: { marginLeft: 16 },
  right: { marginRight: 16 },
  settings: { width: 26, height: 26 },
});
