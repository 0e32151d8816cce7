/** The usage-analytics service. Calls made before `start` are kept or dropped, never a failure. */
export declare const Analytics: {
  start(options: { serverUrl: string; showLog: boolean }): void;
  track(event: string, properties?: Record<string, unknown>): void;
  registerSuperProperties(properties: Record<string, unknown>): void;
  login(userId: string): void;
};
