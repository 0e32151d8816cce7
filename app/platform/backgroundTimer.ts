/** Like setInterval, but goes on while the app is in the background. Returns the way to stop. */
export declare function every(milliseconds: number, tick: () => void): () => void;
/** Like setTimeout, but goes on while the app is in the background. Returns the way to cancel. */
export declare function after(milliseconds: number, then: () => void): () => void;
