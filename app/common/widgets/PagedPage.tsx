import { Page, type PageLoadHook } from '@/core/Page';
import type { Params, ReplyResult, ResponseEnvelope } from '@/core/types';

const UNCHANGED: ReplyResult = { error: 0, msg: '' };

/** What a list hands its owner to hear of the end of a load; `true` only marks a pull-down. */
export type Done = (() => void) | true | undefined;

/**
 * A screen over a list that the service hands out page by page; a `PagedList` draws the rows. The
 * screen says how to ask for a page (`askPage`) and where a reply keeps its rows (`rowsOf`).
 *
 * Every load of the screen asks for the first page, whose rows replace those shown when they arrive.
 * Later pages are asked for one at a time. What fails leaves rows and page as they are; a reply that
 * a newer load has overtaken is dropped.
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
  private asksForMore = false;

  /** The request for one page. Screens that load in another way override `loadRemoteData` instead. */
  askPage(_page: number, _per: number): Promise<ResponseEnvelope<Reply>> | undefined {
    return undefined;
  }

  rowsOf(reply: Reply | undefined): Row[] | null | undefined {
    return (reply as { list?: Row[] } | undefined)?.list;
  }

  /** Files the rows of a page that has just arrived; its whole reply is in `data`. */
  protected takePage(page: number): void {
    const rows = this.rowsOf(this.data) ?? [];
    this.dataList = page ? [...(this.dataList ?? []), ...rows] : rows;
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
    this.asksForMore = true;
    super.refreshNoLoading({}, callback);
    this.asksForMore = false;
  }

  /** Brings the first page anew while the rows stay on screen. */
  reloadRows(done?: Done): void {
    this.refreshNoLoading({}, typeof done === 'function' ? done : undefined);
  }

  override loadRemoteData(): PageLoadHook<Reply> | false {
    const page = this.asksForMore ? this.page + 1 : 0;
    const request = this.askPage(page, this.per);
    if (!request) return false;
    const hasRows = this.dataList !== null && !this.__loading;
    let hasArrived = false;
    const req = request.then((reply) => {
      hasArrived = reply.result?.error === 0;
      if (this.pending === req) {
        this.pending = undefined;
        this.hasMissedPage = page > 0 && !hasArrived;
      }
      // The request has told the user of its failure; the rows are worth more than an error view.
      return hasArrived || !hasRows ? reply : { result: UNCHANGED, data: this.data };
    });
    this.pending = req;
    return { req, callback: () => hasArrived && this.takePage(page) };
  }
}
