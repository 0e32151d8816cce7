/** The phone's position. The app doesn't follow it, but every request names it. */
export class Loc {
  static async init(): Promise<void> {}
  static getLat = (): string => '';
  static getLon = (): string => '';
}
