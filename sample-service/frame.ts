import type { Account } from './accounts';
import { decipher } from './settings';

/** The codes that the service itself gives; a feature may add its own above 2000. */
export const Code = {
  badParameter: 1001,
  badSignature: 1002,
  repeated: 1003,
  unknownPath: 1004,
  badToken: 1023,
  banned: 1042,
  signedInElsewhere: 1050,
  refused: 2000,
};

/** What a feature throws when the user can't have what was asked for; the client shows the text. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = Code.refused,
  ) {
    super(message);
  }
}

/** The client broke the contract: answered with a code, and told on the console. */
export class Fault extends Refusal {
  constructor(
    /** What is wrong, for the client's developer. */
    readonly complaint: string,
    code = Code.badParameter,
    message = '参数错误',
  ) {
    super(message, code);
  }
}

export type Upload = { name: string; type: string; bytes: Buffer };

/** One request that passed the checks, as a reply sees it. */
export class Call {
  private readonly known = new Set<string>();

  constructor(
    /** Who asks; a visitor gets an account of their own for this one request. */
    readonly account: Account,
    /** Where the client reached the service, such as "http://localhost:4600". */
    private readonly origin: string,
    private readonly fields: ReadonlyMap<string, string>,
    private readonly uploads: ReadonlyMap<string, Upload[]> = new Map(),
  ) {}

  /** The whole address of one of the service's own pages or media. */
  address = (path: string) => this.origin + path;

  /** The picture of an account; empty for who has chosen none, as all screens know. */
  avatar = ({ avatar }: Account = this.account) => avatar && this.address(avatar);

  optional(name: string): string | undefined {
    this.known.add(name);
    return this.fields.get(name);
  }

  text(name: string): string {
    const value = this.optional(name);
    if (value === undefined) throw new Fault(`${name} is missing`);
    return value;
  }

  number(name: string, fallback?: number): number {
    const value = this.optional(name) ?? fallback;
    if (value === undefined) throw new Fault(`${name} is missing`);
    if (value === '' || !Number.isFinite(Number(value)))
      throw new Fault(`${name} is "${value}", not a number`);
    return Number(value);
  }

  /** A phone number or password, which never travels in the clear. */
  secret(name: string): string {
    const value = this.text(name);
    const plain = decipher(value);
    if (plain === undefined) throw new Fault(`${name} is not enciphered with the account key`);
    return plain;
  }

  /** The members of a list or record that is sent field by field: `a` of `thumb[0]=a` under "0". */
  members(name: string): Record<string, string> {
    const start = `${name}[`;
    const sent = [...this.fields.keys()].filter((field) => field.startsWith(start));
    return Object.fromEntries(
      sent.map((field) => [field.slice(start.length, -1), this.text(field)]),
    );
  }

  files(name: string): Upload[] {
    this.known.add(name);
    return this.uploads.get(name) ?? [];
  }

  /** The page of a list that `page` (from 0) and `per` ask for. */
  pageOf<T>(rows: readonly T[], per = 15): T[] {
    const size = this.number('per', per);
    const start = this.number('page', 0) * size;
    return rows.slice(start, start + size);
  }

  /** Parameters that were sent and that no reply has looked at: as a rule a misspelt name. */
  unread(): string[] {
    return [...this.fields.keys(), ...this.uploads.keys()].filter((name) => !this.known.has(name));
  }
}

/** Answers one path with its `data`; throw a Refusal to answer with a code instead. */
export type Reply = (call: Call) => unknown;

/**
 * The replies of one feature, by path as the client names it: a path that ends in "?methodGet=get"
 * is read by GET, every other is posted.
 */
export type Replies = Record<string, Reply>;

/** A reply with an `ext` beside its `data`: red dots, a coupon or a course just granted. */
export class WithExt {
  constructor(
    readonly data: unknown,
    readonly ext: Record<string, unknown>,
  ) {}
}

/** A reply that is no envelope, for players that fetch it by its address. */
export class Stream {
  constructor(
    readonly type: string,
    readonly body: string | Buffer,
  ) {}
}
