export type AppState = 'active' | 'inactive' | 'background';

/** Each change between foreground and background; returns the way to stop. */
export declare function onAppState(listener: (state: AppState) => void): () => void;

/** The link that the app was opened with, or null. */
export declare function getInitialLink(): Promise<string | null>;
/** Links that arrive while the app runs. */
export declare function onLink(listener: (url: string) => void): () => void;

/** Opens a web address, a store page or another app outside this one. False when nothing can open it. */
export declare function openAddress(url: string): Promise<boolean>;

/** Leaves the app. */
export declare function exitApp(): void;

/**
 * Hardware back key (Escape and the browser's back button in the browser).
 * The newest listener is asked first; one that answers true has used the press up.
 * When none has, the system's default follows: the app goes to the background.
 */
export declare function onBackPress(listener: () => boolean): () => void;
