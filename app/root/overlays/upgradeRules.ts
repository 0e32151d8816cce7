/** The answer of "/version/check". */
export type UpgradeInfo = {
  update?: boolean;
  must_update?: boolean;
  version: string;
  desc?: string[] | null;
};

/** The end of the snooze as it is stored: 0, or local midnight as "2024-3-7 0:0:0". */
export function snoozeEnd(expireAt: string | number): number {
  const [year, month, day] = String(expireAt).split(/[- ]/).map(Number);
  return year && month && day ? new Date(year, month - 1, day).getTime() : 0;
}

/** Whether a new version is worth a prompt now. */
export function isPromptDue(
  info: UpgradeInfo,
  record: { version: string; expireAt: string | number },
  mustShow = false,
  now = Date.now(),
): boolean {
  if (info.update !== true) return false;
  const isAwake = record.version !== info.version && snoozeEnd(record.expireAt) < now;
  return info.must_update === true || isAwake || mustShow;
}
