/*
 * Has one button for each call to WeChat, its mini programs or Alipay, and lists below them what
 * comes back. A press runs the entry of `calls` under the button's name, and its answer or error
 * goes through `tell` to the end of `told`. Events and app state changes that arrive on their own
 * take the same way, from mounting until the page is left.
 */
import { Component } from 'react';
import { Button, ScrollView, StyleSheet, Text } from 'react-native';

import { AlipayModule } from '@/platform/alipay';
import { onAppState } from '@/platform/appLife';
import { on } from '@/platform/events';
import { InvokeMiniApp } from '@/platform/miniProgram';
import { WeChatSdk } from '@/platform/wechat';
import { Images } from '@/res/images';

const card = {
  title: '怎样陪孩子写作业',
  description: '先一起把今天的任务分成三小段，再各自安静地做。',
  thumbUrl: (Images.logo as { uri: string }).uri,
  webpageUrl: 'https://example.com/course/12?source=news',
};
const order = {
  partnerId: '1900000109',
  prepayId: 'wx201410272009395522657a690389285100',
  nonceStr: '5K8264ILTKCH16CQ2502SI8ZNMTM67VS',
  timeStamp: '1412000000',
  package: 'Sign=WXPay',
  sign: 'C380BEC2BFD727A4B6845133519F3AD6',
};
const program = { appID: 'wx0000000000000000', miniappID: 'gh_000000000000', path: 'pages/index' };
const miniCard = {
  ...program,
  title: card.title,
  desc: card.description,
  thumbImage: card.thumbUrl,
  hdImage: card.thumbUrl,
  webpageUrl: card.webpageUrl,
};

/**
 * The keys are both the button titles and what `call` looks up. The values are functions, so
 * nothing is sent before a press.
 */
const calls: Record<string, () => Promise<unknown>> = {
  微信登录: () => WeChatSdk.authorize('snsapi_userinfo', 'gallery'),
  分享给好友: () => WeChatSdk.share('session', { kind: 'web', ...card }),
  分享到朋友圈: () => WeChatSdk.share('timeline', { kind: 'web', ...card }),
  小程序卡片: () => InvokeMiniApp.shareMiniImage(miniCard),
  打开小程序: () => InvokeMiniApp.startMiniApp(program),
  打开微信: () => WeChatSdk.openApp(),
  微信支付: () => WeChatSdk.pay(order),
  支付宝: () => AlipayModule.pay('app_id=2014072300007148&total_amount=198.00'),
};

/** What WeChat, its mini programs and Alipay answer. */
export default class VendorsPage extends Component<object, { told: string[] }> {
  override state = { told: [] as string[] };
  /**
   * Each callback looks up `this.tell` only when an event comes, so this field can stand above the
   * one that defines it.
   */
  private listening = [
    on('MiniAppCallbak', (event) => this.tell('MiniAppCallbak', event)),
    onAppState((state) => this.tell('应用状态', state)),
  ];

  override componentWillUnmount() {
    this.listening.forEach((stop) => stop());
  }

  /**
   * Built from the previous state, so that two answers arriving before a render are both kept.
   */
  private tell = (name: string, answer: unknown) =>
    this.setState(({ told }) => ({ told: [...told, `${name} ${JSON.stringify(answer)}`] }));

  /**
   * An Error's `message` isn't enumerable: spreading leaves it out, and so would `JSON.stringify`.
   * It is therefore copied by name, next to fields such as a code that the spread does take along.
   */
  private call = (name: string) =>
    calls[name]!().then(
      (answer) => this.tell(name, answer),
      (error: Error) => this.tell(`${name} 失败`, { ...error, message: error.message }),
    );

  override render() {
    return (
      <ScrollView contentContainerStyle={styles.page}>
        {Object.keys(calls).map((name) => (
          <Button key={name} title={name} onPress={() => this.call(name)} />
        ))}
        {this.state.told.map((text, row) => (
          <Text key={row}>{text}</Text>
        ))}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ page: { padding: 20, gap: 8 } });
