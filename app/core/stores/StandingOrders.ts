import { StoredValue } from './StoredValue';
import { UniqueCode } from './UniqueCode';

/** What every record says; the rest belongs to those who pay. */
type Kept = { placedAt: number };

const DAY_MS = 24 * 60 * 60 * 1000;
const isOfToday = (order?: Kept) => !!order && Date.now() - order.placedAt < DAY_MS;

const users = new Map<string, StandingOrders<Kept>>();

/**
 * The orders that somebody may still have to pay, by what they are for: the app may be closed while a vendor's
 * is open. They are kept for a day. Each user has an own record, since a payment may end after its user has
 * signed out.
 */
export class StandingOrders<Order extends Kept> {
  /** Of who is signed in now. */
  static ofUser<Order extends Kept>(): StandingOrders<Order> {
    const code = UniqueCode.uniqueCode;
    const orders = users.get(code) ?? new StandingOrders<Kept>(code);
    users.set(code, orders);
    return orders as unknown as StandingOrders<Order>;
  }

  private orders: StoredValue<Record<string, Order>>;
  private reading?: Promise<void>;

  constructor(code: string) {
    this.orders = new StoredValue<Record<string, Order>>(`ORDERS${code}`, {});
  }

  /** Gets them from the phone, before anything else is done with them. */
  read(): Promise<void> {
    return (this.reading ??= this.orders.load());
  }

  get all(): Record<string, Order> {
    const orders = Object.entries(this.orders.value);
    return Object.fromEntries(orders.filter(([, order]) => isOfToday(order)));
  }

  /** Without an order, what stood there is forgotten. */
  keep(what: string, order?: Order): void {
    const { [what]: _last, ...others } = this.all;
    this.orders.set(order ? { ...others, [what]: order } : others);
  }
}
