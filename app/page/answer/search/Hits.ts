import type { ResponseEnvelope } from '@/core/types';

type Ask<Row> = (page: number, per: number) => Promise<ResponseEnvelope<{ list?: Row[] }>>;

const PER = 2;

/** What one source finds for a text, a few at a time. */
export class Hits<Row> {
  rows: Row[] = [];
  hasMore = true;
  private page = 0;

  constructor(private ask: Ask<Row>) {}

  /** What fails can be asked for again. */
  async load(): Promise<void> {
    const { result, data } = await this.ask(this.page, PER);
    if (result?.error !== 0) return;
    const rows = data?.list ?? [];
    this.rows = [...this.rows, ...rows];
    this.hasMore = rows.length >= PER;
    this.page++;
  }

  /** The source has answered, and knows nothing. */
  get isEmpty(): boolean {
    return !this.hasMore && !this.rows.length;
  }
}
