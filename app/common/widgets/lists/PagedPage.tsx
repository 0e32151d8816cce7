import { Page, type PageLoadHook } from '@/core/Page';
import type { Params, ReplyResult, ResponseEnvelope } from '@/core/types';

/** What a list hands its owner to hear of the end of a load; `true` only marks a pull-down. */
export type Done = (() => void) | true | undefined;

/**
 * A screen over a list that the service hands out page by page; a `PagedList` draws the rows. The
 * screen says how to ask for a page (`askPage`) and where a reply keeps its rows (`rowsOf`).
 *
 * Every load of the screen asks for the first page, whose rows replace those shown when they arrive.
 * Later pages are asked for one at a time. After news from elsewhere all pages shown come anew, so that
 * who returns to a long list finds the place again. What fails leaves rows and page as they are; a reply
 * that a newer load has overtaken is dropped.
 */
export class PagedPage<
  Row = unknown,
  Reply = { list?: Row[] },
  Param extends object = Params,
  Props extends object = object,
> extends Page<Param, Reply, Props> {
  /** The rows shown, in the service's order; null before the first page. */
  dataList: Row[] | null = null;
  /** The last page whose rows are in, from 0. */
  page = 0;
  /** Rows in a full page. */
  per = 10;
  /** The next page was asked for in vain: the foot of the list offers to try again. */
  hasMissedPage = false;
  private pending: Promise<unknown> | undefined;
  private asksFor: 'first' | 'next' | 'all' = 'first';

  /** The request for one page. Screens that load in another way override `loadRemoteData` instead. */
  askPage(_page: number, _per: number): Promise<ResponseEnvelope<Reply>> | undefined {
    return undefined;
  }

  rowsOf(reply: Reply | undefined): Row[] | null | undefined {
    return (reply as { list?: Row[] } | undefined)?.list;
  }

  /** For rows that may come with two pages, as others were added or deleted above them: they are shown once. */
  protected idOf?(row: Row): unknown;

  /** Files the rows of a page that has just arrived; its whole reply is in `data`. */
  protected takePage(page: number): void {
    const rows = this.rowsOf(this.data) ?? [];
    const shown = (page && this.dataList) || [];
    const known = new Set(this.idOf && shown.map(this.idOf));
    this.dataList = [...shown, ...rows.filter((row) => !known.has(this.idOf?.(row)))];
    if (!page || rows.length) this.page = page;
  }

  /** The last reply had no full page of rows. */
  isLastPage(): boolean {
    return (this.rowsOf(this.data)?.length ?? 0) < this.per;
  }

  loadNextPage(done?: Done): void {
    const callback = typeof done === 'function' ? done : undefined;
    if (this.pending) {
      callback?.();
      return;
    }
    if (this.hasMissedPage) {
      this.hasMissedPage = false;
      this._refresh();
    }
    this.asksFor = 'next';
    this.refreshNoLoading({}, callback);
    this.asksFor = 'first';
  }

  /** Brings the first page anew while the rows stay on screen. */
  reloadRows(done?: Done): void {
    this.refreshNoLoading({}, typeof done === 'function' ? done : undefined);
  }

  /** Takes out a row that is gone at the service, where the later ones have moved up. */
  drop(row: Row): void {
    this.dataList = this.dataList?.filter((one) => one !== row) ?? null;
    this._refresh();
    this.renewScreen();
  }

  override renew(param?: Partial<Param> | Params): void {
    this.asksFor = 'all';
    super.renew(param);
    this.asksFor = 'first';
  }

  /** The request has told the user of its failure; the rows are worth more than an error view. */
  protected override outlives(result: ReplyResult, isAwaited: boolean): boolean {
    const hasRows = this.dataList !== null && !this.__loading;
    return (hasRows && result.error !== 0) || super.outlives(result, isAwaited);
  }

  private pagesToAsk(): number[] {
    if (this.asksFor === 'next') return [this.page + 1];
    if (this.asksFor === 'first' || !this.dataList) return [0];
    return Array.from({ length: this.page + 1 }, (_, page) => page);
  }

  override loadRemoteData(): PageLoadHook<Reply> | false {
    const pages = this.pagesToAsk();
    const requests = pages.map((page) => this.askPage(page, this.per));
    if (!requests[0]) return false;
    let replies: ResponseEnvelope<Reply>[] = [];
    const req = Promise.all(requests).then((all) => {
      replies = all as ResponseEnvelope<Reply>[];
      const failed = replies.find(({ result }) => result?.error !== 0);
      if (this.pending === req) {
        this.pending = undefined;
        this.hasMissedPage = pages[0]! > 0 && !!failed;
      }
      return failed ?? replies.at(-1)!;
    });
    this.pending = req;
    const takePages = () =>
      replies.forEach(({ data }, place) => {
        this.data = data as Reply;
        this.takePage(pages[place]!);
      });
    return { req, adds: pages[0]! > 0, callback: takePages };
  }
}
