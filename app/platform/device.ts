/** Facts about the phone. Callers ask for them only after the user has agreed to the privacy policy. */
export declare function brand(): string;
export declare function model(): string;
export declare function systemVersion(): string;
/** An id of this installation's device (iOS: the vendor id). */
export declare function uniqueId(): string;
/** Version name and build number joined by ".", as in "2.0.2.187". */
export declare function readableVersion(): string;
