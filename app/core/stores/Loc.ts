/** The position that every request names. It is always empty: the service isn't told where the phone is. */
export class Loc {
  static async init(): Promise<void> {}
  static getLat = (): string => '';
  static getLon = (): string => '';
}
