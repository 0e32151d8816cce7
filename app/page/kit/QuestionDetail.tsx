/*
 * Shows one kit: the case, the parents' worry, the advice and related kits, all read from
 * this.data. canRead decides whether the advice appears in full or as two masked lines, and footOf
 * decides what the bar at the bottom offers. The locked advice leads to VipHome, while the bar
 * leads either there or to a free unlock, which ends by sending a refresh notice under this
 * screen's name. The title bar reports the share and then opens the sheet, which calls back for
 * its content and with its result.
 */
import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import type { ShareResult } from '@/common/share/Share';
import { ShareModal } from '@/common/share/ShareModal';
import { ShareTitleBar } from '@/common/widgets/bars/ShareTitleBar';
import { Button } from '@/common/widgets/parts/Button';
import { H5_HOST, SHARE_ICON } from '@/core/AppConfig';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { Images } from '@/res/images';

import type { KitDetail } from './records';
import { canRead, footOf, sexText } from './rules';
import { KitText, RelatedKits } from './sections/kitBlocks';

type Param = { id?: number | string; fromPage?: string };

/** A parenting kit. Its advice is open to members and to whoever has unlocked it. */
export class QuestionDetail extends Page<Param, KitDetail> {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override readonly neededParams = ['id'];
  private sheet = createRef<ShareModal>();

  override loadRemoteData() {
    const { id } = this.param;
    return {
      req: this.query<KitDetail>('/silk_bag/v1/topic_question_detail', { id }),
      need: true,
    };
  }

  /** Whose child it was, for the reports. */
  private get child() {
    // Spread into the reports on viewing, unlocking and joining, so that they describe the child
    // alike. Age 3 with sex 1 gives '3岁' and '男孩'; a missing sex gives '未知'.
    const { age } = this.data;
    return { kits_age: `${age}岁`, kits_gender: sexText(this.data) };
  }

  /**
   * The argument tells the report which button was pressed, the one under the masked advice or the
   * one in the bottom bar; both then go to VipHome.
   */
  private _sensors(member_button_source_location: string) {
    const { id, summary } = this.data;
    Analytics.track('click_unlock_vip_button', {
      belongs_to_kits_id: id,
      belongs_to_kits_name: summary,
      ...this.child,
      member_button_source_location,
    });
    this.naviTo('VipHome');
  }

  /**
   * Only an error of 0 brings the success message, and a missing result counts as a failure. The
   * refresh notice follows a refusal too, so it must not be read as a sign of success.
   */
  private unlockKit = async () => {
    const { id, summary } = this.data;
    Analytics.track('click_unlock_button_h5', {
      kits_id_h5: id,
      kits_name_h5: summary,
      ...this.child,
    });
    const params = { id: this.param.id };
    const { result } = await this.submit('/silk_bag/v1/topic_question_unlock', params);
    if (result?.error === 0) this.showMsg('解锁成功');
    this.noticePageRefresh('QuestionDetail');
  };

  /**
   * A related kit takes the place of this one instead of being stacked on it, so a chain of
   * related kits doesn't pile up screens. Taps are ignored unless this screen is on top.
   */
  private openRelated = (id: number | string) => {
    const fromPage = '问题详情页--相关锦囊';
    if (this.isOnTop()) this.replaceScreen('QuestionDetail', { id, fromPage });
  };

  private showShare = () => {
    const { id, summary } = this.data;
    Analytics.track('click_share', {
      share_content_type: '锦囊',
      share_page_name: '育儿锦囊问题详情页',
      share_content_name: summary,
      share_content_age: '',
      share_content_id: id,
    });
    this.sheet.current?.show();
  };

  /**
   * Handed over as a function, so title and address are taken from this.data when it is called and
   * not when the sheet is rendered.
   */
  private onShareData = () => ({
    type: 'news' as const,
    title: this.data.summary,
    description: 'Venlora，您的家庭育儿师',
    thumbImage: SHARE_ICON,
    webpageUrl: `${H5_HOST}/#/app/bag-detail?id=${this.data.id}`,
    action: 'Browser',
  });

  /**
   * The sheet is hidden on success and on failure alike; an errCode other than 0 shows the message
   * that came with the result.
   */
  private shareCallback = ({ errCode, msg }: ShareResult) => {
    this.sheet.current?.hide();
    this.showMsg(errCode === 0 ? '分享成功' : msg);
  };

  override renderPage() {
    this.statusBarBlackWhite();
    const { id, summary, age, episode, parent_worry, relation_silk_bag } = this.data;
    Analytics.track('view_question_details_page', {
      kits_topic_id: id,
      kits_topic_name: summary,
      ...this.child,
      is_kits_have_browse_permission: canRead(this.data) ? '有权限' : '无权限',
      kits_question_details_source_page: this.param.fromPage ?? '',
    });
    return (
      <View style={styles.page}>
        <ShareTitleBar parent={this} title="育儿锦囊" onShare={this.showShare} />
        <ScrollView showsVerticalScrollIndicator={false}>
          <View style={styles.question}>
            <Text style={styles.summary}>{summary}</Text>
            <View style={styles.tags}>
              <Text style={styles.tag}>{`${age}岁`}</Text>
              <Text style={styles.tag}>{sexText(this.data)}</Text>
            </View>
          </View>
          <KitText title="事情经过" text={episode} />
          <KitText title="父母担心" text={parent_worry} />
          {this._readingPermission()}
          <RelatedKits kits={relation_silk_bag} onPress={this.openRelated} />
          <View style={styles.end} />
        </ScrollView>
        {this._footer()}
        <ShareModal
          ref={this.sheet}
          parent={this}
          coverScreen
          showCancelButton
          shareData={this.onShareData}
          shareCallback={this.shareCallback}
        />
      </View>
    );
  }

  /**
   * Both branches use the same text. Without access it is cut to two lines, and the mask that
   * follows is drawn over their lower part by its negative margin.
   */
  private _readingPermission() {
    const { context } = this.data;
    if (canRead(this.data)) return <KitText title="育儿锦囊" text={context} />;
    return (
      <View>
        <KitText title="育儿锦囊" text={context} numberOfLines={2} />
        <Image source={Images.pic_kit_mask} style={styles.mask} />
        <View style={styles.locked}>
          <Text style={styles.promise}>你想知道的，都在这里</Text>
          <Button
            text="加入陪跑营解锁全部锦囊"
            style={styles.join}
            onPress={() => this._sensors('问题详情页--育儿锦囊回答区')}
          />
        </View>
      </View>
    );
  }

  /**
   * With two chances left and the kit still locked, the bar reads '你还剩余2次解锁机会' beside '免费解锁'. With
   * none left the button is '开通会员'. Members get no bar, and an unlocked kit with chances left gets
   * the text without a button.
   */
  private _footer() {
    const foot = footOf(this.data);
    if (!foot) return null;
    const { text, button } = foot;
    // The label also selects the action, so it has to stay equal to the one that footOf returns;
    // any other label leads to VipHome.
    const press =
      button === '免费解锁' ? this.unlockKit : () => this._sensors('问题详情页--底部悬浮区');
    return (
      <View style={styles.footer}>
        <Text style={styles.chances}>
          {text}
          <Text style={styles.count}>{`${this.data.surplus_unlock_number}次`}</Text>
          解锁机会
        </Text>
        {button && <Button small text={button} onPress={press} />}
      </View>
    );
  }
}

const WIDTH = Variable.wWdith;

/**
 * On a screen 375 wide the mask is 60 high and has a top margin of -60, so it lies wholly over
 * what comes before it. The end block of 80 exceeds the absolutely placed footer of 50, so the
 * last related kit can be scrolled clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.background_new },
  question: { minHeight: 90, padding: 16, backgroundColor: Variable.white },
  summary: {
    fontSize: Variable.font20,
    lineHeight: 28,
    fontWeight: '600',
    color: Variable.black_five,
  },
  tags: { flexDirection: 'row', gap: 8, marginTop: 12 },
  tag: {
    minWidth: 44,
    paddingHorizontal: 10,
    lineHeight: 24,
    textAlign: 'center',
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: Variable.font12,
    color: Variable.basalt_grey,
    backgroundColor: Variable.background_normal,
  },
  mask: { width: WIDTH, height: (WIDTH * 60) / 375, marginTop: -(WIDTH * 60) / 375 },
  locked: { height: 110, alignItems: 'center', backgroundColor: Variable.white },
  promise: { fontSize: Variable.font14, color: Variable.warm_grey },
  join: { width: 260, marginTop: 14 },
  end: { height: 80 },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: Variable.white,
    boxShadow: '0 -2px 10px rgba(40,37,37,0.06)',
  },
  chances: { fontSize: Variable.font14, color: Variable.black_five },
  count: { fontWeight: '600', color: Variable.light_oragge },
});
