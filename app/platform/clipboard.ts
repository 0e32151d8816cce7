/** The text on the clipboard, or '' when it can't be read. */
export declare function getText(): Promise<string>;
export declare function setText(text: string): Promise<void>;
