/*
 * Lays out the frame shared by the sections of the offer: tag, heading, description, body and a
 * button for everything. Subclasses fill it by overriding the small getters and `renderBody`,
 * while `renderArea` fixes the order. The two protected helpers cover taps that must close this
 * page first or need a signed-in user.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { LoginState } from '@/core/stores/LoginState';
import type { Target } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { VipNewHome } from '../VipNewHome';

/** One benefit of the membership: what it is, some examples, and the way to all of it. */
export class VipHeader extends Area<{ parent: VipNewHome }> {
  /**
   * Read from the parent at each access, so a redraw picks up newly loaded data.
   */
  protected get offer() {
    return this.props.parent.data;
  }

  onPressAll(): void {}

  /**
   * Returning false drops the button, and `onPressAll` then needs no override.
   */
  isShowAll(): boolean {
    return true;
  }

  renderBody(): ReactNode {
    return null;
  }

  /**
   * This default is in use: the section of question courses overrides only the description.
   */
  getTitle(): string {
    return '海量问题课程免费看';
  }

  getDesc(): string {
    return '';
  }

  /** Leaves the membership page for a place in the app. The next screen outlives this one. */
  protected leaveFor(...target: Target): void {
    if (!this.isOnTop()) return; // a second tap closes nothing more
    this.naviBack();
    // The timer must survive the unmounting of this page, since going back is what precedes it;
    // clearing it there would lose the navigation.
    setTimeout(() => this.naviTo(...target), 100);
  }

  /** For what only users who have signed in can open. */
  protected signedIn(open: () => void): void {
    // `open` is not handed to the login, so a visitor has to tap again afterwards.
    if (LoginState.getVisitorState()) this.showLogin();
    else open();
  }

  override renderArea(): ReactNode {
    return (
      <View style={styles.section}>
        <Image source={Images.vip_buy_vip_tag} style={styles.tag} />
        <View style={styles.heading}>
          <Image source={Images.left_brown_arow} style={styles.line} />
          <Text style={styles.title} numberOfLines={1} adjustsFontSizeToFit>
            {this.getTitle()}
          </Text>
          <Image source={Images.right_brown_arow} style={styles.line} />
        </View>
        <Text style={styles.desc}>{this.getDesc()}</Text>
        {this.renderBody()}
        {this.isShowAll() && this.renderAll()}
      </View>
    );
  }

  renderAll(): ReactNode {
    return (
      <Button
        text="查看全部 >"
        outlined
        color="#B98A5E"
        style={styles.all}
        textStyle={styles.allText}
        onPress={() => this.onPressAll()}
      />
    );
  }
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingTop: 32, backgroundColor: Variable.white },
  tag: { width: 75, height: 25 },
  heading: { flexDirection: 'row', alignItems: 'center', marginTop: 8, paddingHorizontal: 15 },
  line: { width: 50, height: 1 },
  title: {
    flexShrink: 1,
    marginHorizontal: 8,
    fontSize: Variable.font18,
    fontWeight: '600',
    color: '#6B3F1D',
  },
  desc: {
    maxWidth: Variable.wWdith - 60,
    marginTop: 6,
    textAlign: 'center',
    fontSize: Variable.font13,
    lineHeight: 20,
    color: Variable.dark_grey,
  },
  all: { width: Variable.wWdith - 30, height: 35, marginTop: 16 },
  allText: { fontSize: Variable.font14 },
});
