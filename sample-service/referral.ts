import { perAccount } from './accounts';

/** What a user earned by inviting friends, in thousandths of a yuan: shown, taken out and exchanged. */
export const earningsOf = perAccount(() => ({ balance: 686_900, total: 1_286_900 }));
