/** Android's foreground-service notification, without which background playback is ended by the system. */
export declare function showPlaybackNotification(title: string, text: string): Promise<void>;
export declare function hidePlaybackNotification(): Promise<void>;
