export type WeChatScene = 'session' | 'timeline';
/** errCode: 0 sent, -2 cancelled by the user, other values failed. */
export type WeChatResult = { errCode: number; msg?: string; stack?: string };

export type WeChatShare =
  | { kind: 'web'; title: string; description: string; thumbUrl: string; webpageUrl: string }
  | { kind: 'image'; imageUrl: string };

export type WeChatPayOrder = {
  partnerId: string;
  prepayId: string;
  nonceStr: string;
  timeStamp: string;
  package: string;
  sign: string;
};

export declare const WeChatSdk: {
  registerApp(appId: string, universalLink?: string): Promise<boolean>;
  isInstalled(): Promise<boolean>;
  /** Asks for a sign-in code. */
  authorize(scope: string, state: string): Promise<WeChatResult & { code?: string }>;
  share(scene: WeChatScene, content: WeChatShare): Promise<WeChatResult>;
  openApp(): Promise<boolean>;
  pay(order: WeChatPayOrder): Promise<{ errCode: number }>;
};
