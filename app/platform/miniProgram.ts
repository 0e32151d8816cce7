export type MiniProgramCard = {
  appId: string;
  userName: string;
  path: string;
  title: string;
  description: string;
  webpageUrl: string;
  thumbUrl: string;
};

/** The app's own native module for WeChat mini programs. Its answer to `open` is the event "MiniAppCallbak" of events.ts. */
export declare const InvokeMiniApp: {
  share(card: MiniProgramCard): Promise<{ errCode: number; msg?: string }>;
  open(program: { appId: string; userName: string; path: string }): void;
};
