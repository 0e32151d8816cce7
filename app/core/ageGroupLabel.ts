/** An age-group code of the server as a label. */
export const ageGroupLabel = (code: unknown): string =>
  ({ '1': '0-6', '2': '6+' })[String(code)] ?? '不限';
