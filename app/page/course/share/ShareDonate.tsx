/*
 * Shows a member how many gifts are left this month and sends one to a friend. A tap on a target
 * goes through onCustomShare to the hidden ShareModal, which calls back for shareData; there the
 * gift is first registered with the service, and only a yes yields something to share. The outcome
 * arrives in shareCallback. The time in givenAt ties these steps together: it is set when a gift
 * is granted, blocks further taps for a second and is cleared when the share has ended.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { createRef } from 'react';
import { Image, Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { SHARE_TARGET, type ShareResult, type ShareTargetID } from '@/common/share/Share';
import { ShareModal } from '@/common/share/ShareModal';
import { CardContent } from '@/common/widgets/popups/popupParts';
import { Sheet } from '@/common/widgets/popups/Sheet';
import { SHARE_ICON } from '@/core/AppConfig';
import { GA } from '@/core/GA';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { CourseDetailData, GiftQuota } from '../records';
import { DonateRulesModal } from './DonateRulesModal';

/**
 * How long taps are ignored after a gift was granted, unless the share ends sooner.
 */
const WECHAT_OPENS_MS = 1000;

/** A member's gifts of this month, and the way to give one. */
export class ShareDonate extends Sheet<{ course: CourseDetailData }> {
  /** Never shown: it sends what the sheet's own buttons ask for. */
  private shareModal = createRef<ShareModal>();
  private rules = createRef<DonateRulesModal>();
  /** When the gift that is under way was sent off. */
  private givenAt = 0;

  /**
   * The inherited area holds the sheet itself. The two other popups stand beside it and not
   * inside, so they do not depend on what the sheet's content draws.
   */
  override renderArea() {
    return (
      <>
        {super.renderArea()}
        <ShareModal
          ref={this.shareModal}
          shareData={this.shareData}
          shareCallback={this.shareCallback}
        />
        <DonateRulesModal ref={this.rules} />
      </>
    );
  }

  /**
   * A course without a quota leaves the sheet without content. A tap on the panel closes the
   * sheet, but a tap on one of the buttons within goes to that button alone. The panel is not
   * accessible as a whole, since a screen reader would otherwise take it for one element and hide
   * the buttons in it. Any quota of 0 or less shows the text in place of the targets.
   */
  protected override renderParts() {
    const { vip_give: quota } = this.props.course;
    if (!quota) return null;
    return (
      <CardContent>
        <Pressable accessible={false} style={styles.panel} onPress={() => this.hide()}>
          {this.renderTitle()}
          {this.renderQuota(quota)}
          {quota.c_lave > 0 ? (
            <View style={styles.targets}>
              {this.renderTarget(SHARE_TARGET.WEIXIN, '微信好友', 'icon_share_wechat')}
              {this.renderTarget(SHARE_TARGET.WEIXIN_CIRCLE, '朋友圈', 'icon_share_moments')}
            </View>
          ) : (
            <Text style={styles.empty}>本月剩余赠送权益已用完</Text>
          )}
        </Pressable>
      </CardContent>
    );
  }

  private renderTitle() {
    return (
      <View style={styles.header}>
        <Text style={styles.title}>赠课给好友免费听</Text>
        <TouchableOpacity
          style={styles.record}
          hitSlop={10}
          accessibilityRole="button"
          onPress={this.onRecord}
        >
          <Text style={styles.recordText}>赠送记录</Text>
          <IconFont name="ViewMore" size={12} color={Variable.basalt_grey} />
        </TouchableOpacity>
      </View>
    );
  }

  /**
   * The number already given is shown only from 1 on. The row above takes 42 of the box's 90,
   * which leaves 48 for the notes with their two lines of 15 each.
   */
  private renderQuota({ c_lave, c_used, r_days }: GiftQuota) {
    return (
      <LinearGradient
        colors={['#FFF5CB', '#FFE799']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.quota}
      >
        <View style={styles.left}>
          <Text style={styles.leftText}>本月剩余赠送权益：</Text>
          <Text style={styles.number}>{c_lave}次</Text>
          {c_used > 0 && <Text style={styles.leftText}>（已赠送{c_used}次）</Text>}
          <View style={styles.gap} />
          <TouchableOpacity
            hitSlop={10}
            accessibilityRole="button"
            accessibilityLabel="赠送规则"
            onPress={this.onHelp}
          >
            <IconFont name="Help" size={16} color={Variable.sepia} />
          </TouchableOpacity>
        </View>
        <View style={styles.notes}>
          {renderNote('pic_gift_member', '会员专属赠\n送权益')}
          {renderNote('pic_gift_month', '每月1日更新\n权益名额')}
          {renderNote('pic_gift_listen', `好友领取后\n免费听${r_days}天`)}
        </View>
      </LinearGradient>
    );
  }

  private renderTarget(target: ShareTargetID, label: string, icon: keyof typeof Images) {
    return (
      <TouchableOpacity
        style={styles.target}
        accessibilityRole="button"
        onPress={() => this.onCustomShare(target, label)}
      >
        <Image source={Images[icon]} style={styles.icon} />
        <Text style={styles.label}>{label}</Text>
      </TouchableOpacity>
    );
  }

  /**
   * The sheet closes first, so it does not lie over the page that opens or wait there on the way
   * back.
   */
  private onRecord = () => {
    this.hide();
    this.naviTo('DonateCourseHome');
  };

  /**
   * The quota is surely there, because the button that leads here is drawn only with one.
   */
  private onHelp = () => this.rules.current?.show(this.props.course.vip_give!);

  /**
   * With givenAt at 0 the difference is huge, so a first tap passes. After a gift granted at 5000,
   * a tap at 5400 is ignored, and one at 6000 passes again.
   */
  private onCustomShare(target: ShareTargetID, label: string) {
    // WeChat takes a moment to come up, and a second tap would be another gift.
    if (Date.now() - this.givenAt < WECHAT_OPENS_MS) return;
    const isMoments = target === SHARE_TARGET.WEIXIN_CIRCLE;
    GA.event(`EVENT_CLICK_GRANT_SHARE_CHANNEL_${isMoments ? 'CIRCLE' : 'FRIENDS'}`);
    void this.shareModal.current?.onShare(target, label);
  }

  /** Only what the service gives goes to a friend. What is left stands in the course's record. */
  private shareData = async () => {
    // The gift is registered before anything is shared, because the answer decides whether there
    // is a gift at all. A refusal returns undefined and leaves givenAt as it was, so the user can
    // try again without waiting.
    const { result } = await this.submit('/report/invite', { type: 9 });
    if (result?.error !== 0) return undefined;
    this.givenAt = Date.now();
    this.noticePageRefresh('LearnDetail');
    // Read after the request has been answered, so the link and name are those of the course as it
    // stands then.
    const { info, vip_give } = this.props.course;
    return {
      type: 'news' as const,
      title: `好友送你免费课程《${info.name}》`,
      description: 'Venlora 你的家庭育儿师',
      thumbImage: SHARE_ICON,
      miniThumb: SHARE_ICON,
      webpageUrl: vip_give?.invite,
      path: '',
      action: 'ShareDonate',
    };
  };

  /**
   * Clearing the time lifts the wait after a failure as well as after a success, so the next
   * friend can be chosen at once.
   */
  private shareCallback = ({ errCode, msg }: ShareResult) => {
    this.givenAt = 0;
    this.showMsg(errCode === 0 ? '分享成功' : msg);
  };
}

/**
 * The texts carry their own line breaks, since three notes share one row and each has to fit into
 * two short lines.
 */
const renderNote = (picture: keyof typeof Images, text: string) => (
  <View style={styles.note}>
    <Image source={Images[picture]} style={styles.notePicture} />
    <Text style={styles.noteText}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  panel: { paddingHorizontal: 16 },
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { fontSize: Variable.font17, fontWeight: '600', color: Variable.black_five },
  record: { flexDirection: 'row', alignItems: 'center' },
  recordText: { marginRight: 2, fontSize: Variable.font13, color: Variable.basalt_grey },
  quota: { height: 90, paddingHorizontal: 12, borderRadius: 13 },
  left: { height: 42, flexDirection: 'row', alignItems: 'center' },
  leftText: { fontSize: Variable.font13, color: Variable.sepia },
  number: { fontSize: Variable.font18, fontWeight: '600', color: Variable.dusty_orange },
  gap: { flex: 1 },
  notes: { flexDirection: 'row', justifyContent: 'space-between' },
  note: { flexDirection: 'row', alignItems: 'center' },
  notePicture: { width: 24, height: 24 },
  noteText: {
    marginLeft: 4,
    fontSize: Variable.font11,
    lineHeight: 15,
    color: Variable.sepia,
  },
  targets: { flexDirection: 'row', justifyContent: 'space-evenly', paddingVertical: 20 },
  target: { minWidth: 80, alignItems: 'center' },
  icon: { width: 44, height: 44 },
  label: { marginTop: 8, fontSize: Variable.font12, color: Variable.dark_grey },
  empty: { fontSize: Variable.font14, lineHeight: 92, textAlign: 'center', color: Colour.faint },
});
