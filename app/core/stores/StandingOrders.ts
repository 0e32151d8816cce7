import { StoredValue } from './StoredValue';
import { UniqueCode } from './UniqueCode';

/** What every record says; the rest belongs to those who pay. */
type Kept = { placedAt: number };

const DAY_MS = 24 * 60 * 60 * 1000;
const isOfToday = (order: Kept) => Math.abs(Date.now() - order.placedAt) < DAY_MS;

const accounts = new Map<string, StandingOrders<Kept>>();

/**
 * The orders that somebody may still have to pay: the app may be closed while a vendor's is open. They are kept for a
 * day. Each account has an own list, since a payment may end after its user has signed out.
 */
export class StandingOrders<Order extends Kept> {
  /** Of who is signed in now. */
  static ofUser<Order extends Kept>(): StandingOrders<Order> {
    const { account } = UniqueCode;
    const orders = accounts.get(account) ?? new StandingOrders<Kept>(account);
    accounts.set(account, orders);
    return orders as unknown as StandingOrders<Order>;
  }

  private orders: StoredValue<Order[]>;
  private reading?: Promise<void>;

  constructor(account: string) {
    this.orders = new StoredValue<Order[]>(`ORDERS${account}`, []);
  }

  /** Gets them from the phone, before anything else is done with them. */
  read(): Promise<void> {
    return (this.reading ??= this.orders.load());
  }

  get all(): Order[] {
    return this.orders.value.filter(isOfToday);
  }

  /** Notes a new order, or what has changed in one. */
  keep(order: Order): void {
    this.orders.set([...this.all.filter((one) => one !== order), order]);
  }

  drop(order?: Order): void {
    this.orders.set(this.all.filter((one) => one !== order));
  }

  /** The account is gone. */
  clear(): void {
    this.orders.set([]);
  }
}
