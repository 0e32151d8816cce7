/** One way to pay that the service counts with. The growth-coin balance is of the type "balance", or comes first. */
export type PayListEntry = { price: number; type?: string };

/** The growth coins that the user has, in thousandths. */
export function balanceOf(methods: PayListEntry[] | null | undefined): number {
  const own = methods?.find(({ type }) => type === 'balance') ?? methods?.[0];
  return own?.price ?? 0;
}
