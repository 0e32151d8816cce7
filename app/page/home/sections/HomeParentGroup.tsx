/*
 * Shows a picture banner that opens a dialog with the group's QR code. The banner and the dialog
 * are drawn from the same feed entry, so neither exists without it. Pressing the banner shows the
 * dialog through a ref, and the dialog's close callback hides it the same way, so no open state is
 * kept here.
 */
import { createRef } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { HomeParentModal } from '../popups/HomeParentModal';
import type { SectionProps } from './SectionProps';

/** Invites parents to a WeChat group where they learn together. */
export class HomeParentGroup extends Area<SectionProps> {
  private homeParentModal = createRef<HomeParentModal>();

  private onPressItem = () => this.homeParentModal.current?.show();
  private onClose = () => this.homeParentModal.current?.hide();

  override renderArea() {
    const group = this.props.feed.other?.communication_group;
    if (!group) return null;
    return (
      <View style={styles.section}>
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel="加入家长交流群"
          onPress={this.onPressItem}
        >
          <Image source={Images.parent_group} style={styles.banner} resizeMode="stretch" />
        </TouchableOpacity>
        <HomeParentModal
          ref={this.homeParentModal}
          parent={this}
          code={group.qrcode_url}
          onClose={this.onClose}
        />
      </View>
    );
  }
}

/**
 * Takes off the section's margins of 12 on both sides: a screen 375 wide gives a banner of 351 by
 * about 107.8.
 */
const width = Variable.wWdith - 24;

const styles = StyleSheet.create({
  section: { marginTop: 24, marginHorizontal: 12 },
  banner: { width, height: width * 0.307, borderRadius: 12 },
});
