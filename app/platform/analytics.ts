import { moduleOrStandIn, record } from './standIns';

type Properties = Record<string, unknown>;

/** The analytics service's native module. */
type AnalyticsSdk = {
  init(options: {
    server_url: string;
    show_log: boolean;
    auto_track: number;
    /** Events of the app's web pages are taken in as well. */
    web_bridge: boolean;
  }): void;
  track(event: string, properties: Properties): void;
  registerSuperProperties(properties: Properties): void;
  login(userId: string): void;
};

const sdk = moduleOrStandIn<AnalyticsSdk>('RNSensorsAnalyticsModule', {
  init: (options) => record('startAnalytics', options),
  track: (event, properties) => record('track', { event, properties }),
  registerSuperProperties: (properties) => record('superProperties', properties),
  login: (userId) => record('analyticsLogin', { userId }),
});

/** Automatic tracking of app start (1), app end (2), clicks (4) and screen views (8). */
const AUTO_TRACK = 1 | 2 | 4 | 8;

let started = false;
/** What was said about the user before the start, which waits for the user's consent. */
let known: Properties = {};
let user: string | undefined;

/**
 * The usage-analytics service. Nothing leaves the app before `start`: events are dropped, what is
 * known about the user is told then.
 */
export const Analytics = {
  start({ serverUrl, showLog }: { serverUrl: string; showLog: boolean }): void {
    if (started) return;
    started = true;
    sdk?.init({
      server_url: serverUrl,
      show_log: showLog,
      auto_track: AUTO_TRACK,
      web_bridge: true,
    });
    Analytics.registerSuperProperties(known);
    if (user) sdk?.login(user);
  },
  track(event: string, properties: Properties = {}): void {
    if (started) sdk?.track(event, properties);
  },
  registerSuperProperties(properties: Properties): void {
    if (started) sdk?.registerSuperProperties(properties);
    else known = { ...known, ...properties };
  },
  login(userId: string): void {
    if (started) sdk?.login(userId);
    else user = userId;
  },
};
