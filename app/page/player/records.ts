/** One quality of a stream: "BD" 超清, "HD" 高清, "SD" 标清, "LD" 流畅. */
export type DefinitionOption = { id: string; name: string };
