/*
 * Shows the rewards of the campaign as a column of cards: one for each coupon, a medal, and a
 * download text to copy when the service sends one. All cards go through renderCard(), which keeps
 * their layout the same. The bar follows the scroll position through a ref, and both the bar and
 * the text under the cards open the share poster. Coupons and the footer lead on to VipHome.
 */
import dayjs from 'dayjs';
import { createRef, type ReactNode } from 'react';
import {
  ImageBackground,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
  type ImageSourcePropType,
} from 'react-native';

import { Money } from '@/common/util/Money';
import { Button } from '@/common/widgets/parts/Button';
import { GA } from '@/core/GA';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { setText } from '@/platform/clipboard';
import { hasNotch } from '@/platform/system';
import { Images } from '@/res/images';

import { CampaignBar } from './campaign/CampaignBar';
import { AwardSharePopup } from './campaign/CampaignPosters';
import type { RequiredCoursePrize } from './records';

/** What a parent has earned by learning all gift courses of the campaign. */
export class MyAward extends Page<Params, RequiredCoursePrize> {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private bar = createRef<CampaignBar>();
  private poster = createRef<AwardSharePopup>();

  override loadRemoteData() {
    return {
      req: this.query<RequiredCoursePrize>('/course/v1/required_course_prize'),
      need: true,
    };
  }

  /**
   * An arrow property, since it is handed over bare to the text under the cards and to the bar.
   * The poster is mounted along with the page, so its ref is set by the time of a tap.
   */
  private share = () => {
    GA.event('EVENT_CLICK_HOME_SHARE_REPORT');
    this.poster.current?.show();
  };

  /**
   * Falsy without a url, and renderPage() then leaves out the whole download card. Otherwise
   * address and code are joined into one line, which is both shown and copied, so the two can't
   * differ.
   */
  private get download() {
    const { url } = this.data;
    return url && `链接：${url.value} 密码：${url.code}`;
  }

  /**
   * The success message waits for setText(), so a rejected copy shows the failure message instead.
   * The empty fallback is for the type: the button exists only while download has a text.
   */
  private onCopy = async () => {
    try {
      await setText(this.download ?? '');
      this.showMsg('复制成功！');
    } catch {
      this.showMsg('复制失败，请重试');
    }
  };

  private onPressFooter = () => {
    GA.event('EVENT_CLICK_HOME_USE_BENEFIT');
    this.naviTo('VipHome', { showCourseVip1: true });
  };

  /**
   * renderCoupon() passes true for the first coupon and false for the others.
   */
  private onNaviVip = (showCourseVip = false) => this.naviTo('VipHome', { showCourseVip });

  /**
   * Reads this.data without a check, so it must run only once the load has supplied an object;
   * just coupons and url may be missing from it. The footer stands outside the ScrollView and
   * therefore stays in place while the cards scroll.
   */
  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={(event) => this.bar.current?.follow(event)}
        >
          <ImageBackground source={Images.pic_obl_successbg} style={styles.top}>
            <Text style={styles.headline}>恭喜解锁</Text>
            <Text style={styles.headline}>新父母成长福利</Text>
            <Text style={styles.praise}>实力所得，敬请收下！</Text>
          </ImageBackground>
          <View style={styles.panel}>
            {this.data.coupons?.map((coupon, place) => this.renderCoupon(coupon, place))}
            {this.renderCard(Images.pic_obl_medal, [
              <Text key="name" style={styles.name}>
                爱学习父母勋章
              </Text>,
              <Text key="line" style={styles.line}>
                有个有爱学习的父母，孩子是幸福的
              </Text>,
            ])}
            {this.download && this.renderDownload(this.download)}
          </View>
          <Text style={styles.show} accessibilityRole="button" onPress={this.share}>
            晒一晒我的成绩单
          </Text>
          <View style={styles.end} />
        </ScrollView>
        {this.renderFooter()}
        <CampaignBar ref={this.bar} parent={this} title="我的学习奖励" onShare={this.share} />
        <AwardSharePopup ref={this.poster} parent={this} />
      </View>
    );
  }

  /**
   * The column for worth is drawn even when nothing is passed, so the texts of the medal and
   * download cards begin at the same place as those of the coupons. Texts given as an array need
   * keys; a fragment doesn't.
   */
  private renderCard(picture: ImageSourcePropType, texts: ReactNode, worth?: ReactNode) {
    return (
      <ImageBackground source={picture} style={styles.card}>
        <View style={styles.worth}>{worth}</View>
        <View style={styles.texts}>{texts}</View>
      </ImageBackground>
    );
  }

  /**
   * The place serves as the key and also decides the parameter for VipHome. expired_time must be
   * in seconds, as dayjs.unix() expects; the day is shown in the device's time zone.
   */
  private renderCoupon(
    { price, name, expired_time }: RequiredCoursePrize['coupons'][number],
    place: number,
  ) {
    return (
      <Pressable key={place} accessibilityRole="button" onPress={() => this.onNaviVip(place === 0)}>
        {this.renderCard(
          Images.pic_obl_couponbg,
          <>
            <Text style={styles.name} numberOfLines={1}>
              {name}
            </Text>
            <Text style={styles.line}>
              {`有效期至${dayjs.unix(expired_time).format('YYYY年M月D日')}`}
            </Text>
            <Text style={styles.line}>已到账！恭喜凭实力获得，别浪费！</Text>
          </>,
          <Text style={styles.price} numberOfLines={1} adjustsFontSizeToFit>
            <Text style={styles.currency}>¥</Text>
            {Money.plain(price)}
          </Text>,
        )}
      </Pressable>
    );
  }

  /**
   * The address is cut to one line on screen, but the button copies the full text.
   */
  private renderDownload(text: string) {
    return this.renderCard(
      Images.pic_obl_pdf,
      <>
        <Text style={styles.name}>0-12岁孩子成长规律表</Text>
        <Text style={styles.line}>复制链接前往百度网盘进行领取</Text>
        <View style={styles.copy}>
          <Text style={styles.address} numberOfLines={1}>
            {text}
          </Text>
          <Button small outlined text="一键复制" style={styles.button} onPress={this.onCopy} />
        </View>
      </>,
    );
  }

  /**
   * The button's width comes from the window, not from the cards above.
   */
  private renderFooter() {
    return (
      <View style={styles.footer}>
        <Button
          text="立即使用福利"
          color={Colour.accent}
          style={styles.use}
          onPress={this.onPressFooter}
        />
      </View>
    );
  }
}

/**
 * Read once when the module loads, so the sizes below don't follow a later change of the window.
 */
const WINDOW = Variable.wWdith;
/**
 * The panel centres the cards, which leaves 24 on either side. A window of 375 gives cards 327
 * wide and 100 high, with a column of 100 for the worth.
 */
const CARD = WINDOW - 48;
/** Narrow cards have smaller texts. */
const SCALE = Math.min(1, Variable.scaleW);

/**
 * The panel's margin of -15 equals its corner radius, so the picture shows behind the rounded
 * corners. In the footer, 7 of padding and a button of 40 leave 8 below, or 30 with a notch.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  top: { width: WINDOW, height: (WINDOW * 474) / 750, alignItems: 'center', paddingTop: 82 },
  headline: {
    fontSize: Variable.font26,
    lineHeight: 36,
    fontWeight: '700',
    color: '#FFE7B3',
  },
  praise: { marginTop: 8, fontSize: Variable.font13, color: Variable.white },
  panel: {
    marginTop: -15,
    paddingTop: 12,
    alignItems: 'center',
    borderTopLeftRadius: 15,
    borderTopRightRadius: 15,
    backgroundColor: Variable.white,
  },
  card: { width: CARD, height: (CARD * 200) / 654, marginTop: 12, flexDirection: 'row' },
  worth: { width: (CARD * 100) / 327, alignItems: 'center', justifyContent: 'center' },
  price: { paddingHorizontal: 2, fontSize: Variable.font32, fontWeight: '700', color: '#E0552F' },
  currency: { fontSize: Variable.font16 },
  texts: { flex: 1, justifyContent: 'center', gap: 5, marginLeft: 12, marginRight: 10 },
  name: { fontSize: Variable.font16 * SCALE, fontWeight: '600', color: Variable.white },
  line: { fontSize: Variable.font11 * SCALE, color: Variable.white },
  copy: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  address: { flex: 1, fontSize: Variable.font10, color: Variable.white },
  button: { alignSelf: 'center' },
  show: {
    alignSelf: 'center',
    marginTop: 16,
    padding: 8,
    fontSize: Variable.font14,
    color: Variable.warm_grey,
  },
  end: { height: 76 },
  footer: {
    height: hasNotch() ? 77 : 55,
    paddingTop: 7,
    alignItems: 'center',
    backgroundColor: Variable.white,
  },
  use: { width: WINDOW - 20, height: 40 },
});
