export type PushEvent = {
  /** "notificationOpened" when the user tapped it. */
  notificationEventType: string;
  extras?: Record<string, unknown>;
};

/** The push service. Huawei and Oppo tokens arrive as events "getHuaweiToken" and "getOppoToken" of events.ts. */
export declare const JPush: {
  start(options: { appKey: string; channel: string; production: 1 | 0 }): void;
  getRegistrationID(answer: (id: string) => void): void;
  onNotification(listener: (event: PushEvent) => void): () => void;
  /** Takes this app's notifications off the phone's list. */
  clearShown(): void;
  stopService(): void;
  setBadge(count: number): void;
};

export declare const HuaweiPushModule: { setAutoInitEnabled(on: boolean): void };
