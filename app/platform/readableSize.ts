const UNITS = ['B', 'KB', 'MB', 'GB'];

/** As in "0B", "640KB" and "3.2MB". */
export function readableSize(bytes: number): string {
  const step = Math.min(Math.floor(Math.log2(Math.max(bytes, 1)) / 10), UNITS.length - 1);
  return Number((bytes / 1024 ** step).toFixed(1)) + (UNITS[step] ?? '');
}
