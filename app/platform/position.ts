export type Position = { latitude: number; longitude: number };

export declare function askPositionPermission(): Promise<boolean>;
/** Reports each new position, or a failure, until stopped. */
export declare function watchPosition(
  listener: (position: Position) => void,
  failed?: (message: string) => void,
): () => void;
