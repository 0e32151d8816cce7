/** Amounts travel as thousandths of a yuan; a growth coin is a yuan. These are the ways in which they are written. */
export const Money = {
  /** All decimals that there are: 12, 9.9, 12.345. */
  plain: (amount = 0) => String(amount / 1000),
  /** Always two decimals: 12.00, 9.90. */
  exact: (amount = 0) => rounded(amount).toFixed(2),
  /** At most two decimals: 12, 9.9, 12.35. */
  short: (amount = 0) => String(rounded(amount)),
  /** A whole number, or two decimals: 12, 9.90. */
  tidy: (amount = 0) => (amount % 1000 ? Money.exact(amount) : Money.plain(amount)),
};

/** In yuan. Rounded while it is a whole number: half a cent more or less is lost on fractions. */
const rounded = (amount: number) => Math.round(amount / 10) / 100;

/** What is left to pay after everything that is taken off; never below 0. */
export function amountDue(price: number | undefined, ...takenOff: (number | undefined)[]): number {
  const off = takenOff.reduce<number>((sum, amount) => sum + Math.max(0, amount ?? 0), 0);
  return Math.max(0, (price ?? 0) - off);
}
