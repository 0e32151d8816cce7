export declare function onKeyboard(listener: (shown: boolean, height: number) => void): () => void;
export declare function dismissKeyboard(): void;
