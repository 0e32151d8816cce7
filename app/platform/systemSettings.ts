export declare function notificationsAllowed(): Promise<boolean>;
export declare function openNotificationSettings(): void;
/** A readable size such as "3.2MB". */
export declare function cacheSize(): Promise<string>;
export declare function clearCache(): Promise<void>;
