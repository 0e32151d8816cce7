/*
 * Runs the weekly sharing task as three steps on one screen: sharing a poster, uploading a
 * screenshot and spending credits in the shop. The upload goes in two stages, first the picture
 * itself, then a call that ties its address to the task's id, after which the page is renewed.
 * Progress and the fresh address sit in plain fields, so they show after a redraw. Sharing and
 * uploading send visitors to the login first.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { choosePicture, sendPicture } from '@/common/util/sendPicture';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Page } from '@/core/Page';
import { isRefused } from '@/core/replies';
import { LoginState } from '@/core/stores/LoginState';
import type { Params } from '@/core/types';
import { Loading } from '@/core/views/Loading';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import { WeekShareModal } from './chooser/WeekShareModal';
import type { WeeklyShareInfo } from './records';
import { ShareAuditModal } from './sections/ShareAuditModal';
import { ShareRuleModal } from './sections/ShareRuleModal';
import { ShareStatus } from './sections/ShareStatus';
import { Shop } from './sections/Shop';
import { StepCard } from './sections/StepCard';

/** The week's task: share a poster, upload a screenshot of it and spend the credits. */
export class WeekShare extends Page<Params, WeeklyShareInfo> {
  static override navigationOptions = Page.SubNaviHeader('周周分享');

  /** The screenshot that was uploaded here: a moment passes until the task tells of it. */
  private imageUrl = '';
  private isUploading = false;
  private chooser = createRef<WeekShareModal>();
  private rules = createRef<ShareRuleModal>();
  private standard = createRef<ShareAuditModal>();

  override loadRemoteData() {
    return { req: this.query<WeeklyShareInfo>('/column/v1/weekly_share_home'), need: true };
  }

  protected override didMount() {
    Analytics.track('view_week_share_page');
  }

  /**
   * An arrow function, like `handleUpload`, because both are passed on as bare props.
   */
  private onPressShare = () => {
    if (LoginState.getVisitorState()) this.showLogin();
    else void this.chooser.current?.show(this.data.info);
  };

  private handleUpload = async () => {
    if (LoginState.getVisitorState()) {
      this.showLogin();
      return;
    }
    const picture = await choosePicture(this, 0.5);
    if (!picture) return;
    this.setUploading(true);
    const url = await sendPicture(this, picture, 'weekly_share');
    // Cleared before the address is checked, so the overlay goes away also when sending gave none.
    this.setUploading(false);
    if (!url) return;
    // Set before the second stage, whose renewal draws the page again: by then the step has a
    // picture even if the reply names none yet.
    this.imageUrl = url;
    await this.uploadRemote(url);
  };

  /**
   * The flag is a plain field, so the overlay would not appear or go away without the redraw.
   */
  private setUploading(isUploading: boolean) {
    this.isUploading = isUploading;
    this._refresh();
  }

  private async uploadRemote(image: string) {
    const { id } = this.data.info;
    const reply = await this.submit('/column/v1/weekly_share_upload', { id, image });
    // A refused call shows the failure and an error of 0 the success; another error code gets no
    // message from this method.
    if (isRefused(reply)) this.showMsg('上传失败');
    else if (reply.result.error === 0) this.showMsg('上传成功');
    // Runs whatever the reply was, so the page shows the task as the service now has it.
    this.renew();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // The pop-ups stand beside the scroll view, not in it, so they don't scroll with the steps.
    return (
      <View style={styles.page}>
        <ScrollView showsVerticalScrollIndicator={false}>
          {this.renderHeader()}
          {this.renderFirStep()}
          {this.renderSecStep()}
          {this.renderThiStep()}
          <Image source={Images.footer_logo} style={styles.logo} />
        </ScrollView>
        <WeekShareModal ref={this.chooser} parent={this} />
        <ShareRuleModal ref={this.rules} parent={this} />
        <ShareAuditModal ref={this.standard} parent={this} />
      </View>
    );
  }

  private renderHeader() {
    const { banner, rule_url } = this.data.info;
    // The rules button is positioned absolutely within the scrolled content, so it moves away with
    // the header picture.
    return (
      <>
        <Image source={Images.pic_week_header} style={styles.header} />
        <TouchableOpacity
          style={styles.rules}
          hitSlop={12}
          accessibilityRole="button"
          onPress={() => this.rules.current?.show(rule_url)}
        >
          <Text style={styles.rulesText}>活动规则</Text>
        </TouchableOpacity>
        <CacheImage source={{ uri: banner }} style={styles.banner} />
      </>
    );
  }

  private renderFirStep() {
    return (
      <StepCard title="第1步：分享海报到朋友圈">
        <Button icon="WeekShare" text="立即分享" style={styles.share} onPress={this.onPressShare} />
      </StepCard>
    );
  }

  private renderSecStep() {
    const { info } = this.data;
    // `upload_image` from the service wins, and the address kept here fills in while that is empty
    // or absent. The overlay comes last in the card, so it is drawn over the notice and the
    // screenshot.
    return (
      <StepCard title="第2步：上传朋友圈分享截图">
        <TouchableOpacity
          style={styles.notice}
          accessibilityRole="button"
          onPress={() => this.standard.current?.show()}
        >
          <Image source={Images.tips_warning} style={styles.warning} />
          <Text style={styles.noticeText}>不可设置分组，保留2小时后截图上传</Text>
          <IconFont name="RightArrow" size={12} color={Variable.basalt_grey} />
        </TouchableOpacity>
        <ShareStatus
          info={info}
          imageUrl={info.upload_image || this.imageUrl}
          onUpload={this.handleUpload}
        />
        <TouchableOpacity
          hitSlop={10}
          accessibilityRole="button"
          onPress={() => this.naviTo('ShareRecord')}
        >
          <Text style={styles.record}>查看往期上传记录</Text>
        </TouchableOpacity>
        {this.isUploading && (
          <View style={styles.uploading}>
            <Loading text="上传中" />
          </View>
        )}
      </StepCard>
    );
  }

  private renderThiStep() {
    const { shop } = this.data;
    // Without a shop in the reply the third step is left out entirely.
    return (
      shop && (
        <StepCard title="第3步：兑换周边商城好礼">
          <Shop parent={this} shop={shop} />
        </StepCard>
      )
    );
  }
}

const WIDTH = Variable.wWdith;
const LOGO = WIDTH - 133;

/**
 * Pictures take their height from the width to keep their proportions. At a width of 375 the
 * header is 375 * 912 / 1125 = 304 high, the banner 351 * 348 / 1053 = 116 and the logo 242 * 88 /
 * 484 = 44. The banner's top margin of -56 lays it over the foot of the header. `rulesText` is as
 * wide as its font size, so its four characters stand one below another: 4 * 12 = 48 in height,
 * within the button's 56.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  header: { width: WIDTH, height: (WIDTH * 912) / 1125 },
  banner: {
    width: WIDTH - 24,
    height: ((WIDTH - 24) * 348) / 1053,
    marginTop: -56,
    marginLeft: 12,
    borderRadius: 8,
  },
  rules: {
    position: 'absolute',
    top: 10,
    right: 0,
    width: 17,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 4,
    borderBottomLeftRadius: 4,
    backgroundColor: 'rgba(0,0,0,0.20)',
  },
  rulesText: {
    width: Variable.font10,
    fontSize: Variable.font10,
    lineHeight: 12,
    fontWeight: 'bold',
    color: Variable.white,
  },
  share: { width: 216, height: 42 },
  notice: {
    alignSelf: 'stretch',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 8,
    backgroundColor: Variable.background_new,
  },
  warning: { width: 16, height: 16 },
  noticeText: { flex: 1, fontSize: Variable.font14, color: Variable.black_five },
  record: { marginTop: 16, fontSize: Variable.font13, color: Variable.basalt_grey },
  uploading: {
    ...StyleSheet.absoluteFill,
    borderRadius: 8,
    backgroundColor: 'rgba(255,255,255,0.85)',
  },
  logo: { width: LOGO, height: (LOGO * 88) / 484, marginVertical: 24, alignSelf: 'center' },
});
