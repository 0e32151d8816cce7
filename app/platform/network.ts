/** Starts the phone's network monitor. Not to be called before consent. */
export declare function startNetworkMonitor(): void;
/** Type texts such as "wifi", "WIFI", "cellular", "none": once soon after subscribing, then on every change. */
export declare function onNetworkType(listener: (type: string) => void): () => void;
