/** One quality of a stream: "BD" 超清, "HD" 高清, "SD" 标清, "LD" 流畅. */
export type DefinitionOption = { id: string; name: string };

/** The kinds of streams. Only the first comes in several qualities. */
export const VideoType = { M3U8: 'm3u8', MP4: 'mp4' } as const;
