import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { UnreadDot } from '@/common/widgets/UnreadDot';
import { Area } from '@/core/Area';
import { RedDot } from '@/core/RedDot';
import { LoginState } from '@/core/stores/LoginState';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { SectionProps } from './SectionProps';

/** Lies over the tab and turns white when something is scrolled under it. */
export class PersonalTitleBar extends Area<Pick<SectionProps, 'parent'>> {
  private pullTop = false;

  pull(pullTop: boolean): void {
    if (pullTop === this.pullTop) return;
    this.pullTop = pullTop;
    this._refresh();
  }

  private onNaviMsg = () => {
    this.props.parent.enter('通知', 'PersonalMessage');
    if (LoginState.getVisitorState()) return;
    RedDot.changeTabState({ [RedDot.MSG]: false }, RedDot.PERSONAL_HOME);
    this._refresh();
  };

  private openSettings = () => this.props.parent.enter('设置', 'PersonalSetUp');

  override renderArea() {
    const hasNews = RedDot.show(RedDot.MSG);
    return (
      <View style={[styles.bar, this.pullTop && styles.white]}>
        <TouchableOpacity
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={hasNews ? '消息，有未读' : '消息'}
          onPress={this.onNaviMsg}
        >
          <IconFont name="Msg" size={24} color={Variable.black_five} />
          {hasNews && <UnreadDot />}
        </TouchableOpacity>
        <Text style={styles.title}>我的</Text>
        <TouchableOpacity
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel="设置"
          onPress={this.openSettings}
        >
          <Image source={Images.icon_personal_setup} style={styles.settings} />
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: Variable.barHeight + 44,
    paddingTop: Variable.barHeight,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  white: { backgroundColor: Variable.white },
  title: { fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  settings: { width: 26, height: 26 },
});
