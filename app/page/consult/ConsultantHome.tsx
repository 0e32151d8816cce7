/*
 * Lists counsellors page by page under a header with the bookings and the filter bar. Choosing a
 * filter stores it and reloads the rows; askPage turns it into request parameters, and takePage
 * notes which filter the rows on screen belong to. Keeping the wanted and the shown filter apart
 * lets later pages continue the same list and lets a failed search be undone. The choices and the
 * bookings come from a request of their own, which can be repeated without touching the rows.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { PagedPage, type Done } from '@/common/widgets/lists/PagedPage';
import { Empty } from '@/common/widgets/parts/Empty';
import { loadWhenShown } from '@/core/refreshRegistries';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';
import { isAndroid } from '@/platform/system';

import { ConsultFilter } from './filter/ConsultFilter';
import { FilterPanel, type PanelType } from './filter/FilterPanel';
import { PeriodAlert } from './filter/PeriodAlert';
import { listParams, NO_FILTER, sensorEvent, type Filter, type Sensor } from './filter/rules';
import type { ConsultantRecord, ConsultTop } from './records';
import { BookingHeader } from './sections/BookingHeader';
import { ConsultantItem } from './sections/ConsultantItem';

type Reply = { list?: ConsultantRecord[] };
/**
 * `top` counts from the page's upper edge, not from the window's.
 */
type OpenPanel = { type: PanelType; top: number };

/** All counsellors, or those that fit; above them the parent's bookings. */
export class ConsultantHome extends PagedPage<ConsultantRecord> {
  topData: ConsultTop = {};
  /** Null until something was chosen. Taken back when its counsellors don't come. */
  filter: Filter | null = null;
  /**
   * The filter of the rows now on screen, which may lag behind `filter` while a load is under way.
   */
  private shownFilter: Filter | null = null;
  /** What the newest load was asked with. */
  private asked = { filter: this.filter };
  /**
   * Stops a tap on the filter from sending a second request while one is running.
   */
  private isAskingTop = false;
  panel?: OpenPanel;
  /** Taps on the rows count; on Android they would get there through a panel. */
  hearsTaps = true;
  private frame = createRef<View>();
  private explanation = createRef<PeriodAlert>();

  protected override didMount() {
    if (isAndroid) this.followPanels();
  }

  private followPanels() {
    let pending: ReturnType<typeof setTimeout> | undefined;
    this.listen('_scrollTopEnable', (isUncovered) => {
      // A panel that covers the page silences the rows at once; after it goes they wait another
      // 400 ms. If a new panel opens within that time, the timer is cleared and the rows stay
      // silent.
      clearTimeout(pending);
      if (isUncovered) pending = setTimeout(() => (this.hearsTaps = true), 400);
      else this.hearsTaps = false;
    });
    this.whenLeaving(() => clearTimeout(pending));
  }

  /** Behind the loading view all is new, the bookings included. */
  override refresh(param?: Params, callback?: () => void, quiet?: boolean) {
    void this._getTopDate();
    return super.refresh(param, callback, quiet);
  }

  /** What other screens change are the bookings. */
  override renew() {
    void this._getTopDate();
  }

  /** The choices of the filter, and the bookings. */
  async _getTopDate(): Promise<void> {
    this.isAskingTop = true;
    const { result, data } = await this.query<ConsultTop>('/consult/v1/top');
    this.isAskingTop = false;
    // On failure the earlier choices and bookings stay in place, and the page is handed to
    // loadWhenShown.
    if (result?.error !== 0 || !data) {
      loadWhenShown(this);
      return;
    }
    this.topData = data;
    this._refresh();
  }

  private get options() {
    return this.topData.option ?? {};
  }

  /** Without its choices the filter does nothing but ask for them again. */
  private hasOptions(): boolean {
    if (!this.topData.option && !this.isAskingTop) void this._getTopDate();
    return !!this.topData.option;
  }

  override async askPage(page: number, per: number) {
    // The first page, 0, takes the filter just chosen. Later pages take that of the rows shown, or
    // a list could be continued with counsellors that fit another filter.
    const asked = { filter: page ? this.shownFilter : this.filter };
    // A new object for every load, even with an equal filter: the comparison below goes by
    // identity to tell whether a newer load has started meanwhile.
    this.asked = asked;
    const params = { ...listParams(asked.filter, this.options), page, per };
    const reply = await this.query<Reply>('/consult/v1/list', params);
    const hasFailed = reply.result?.error !== 0;
    // Goes back only when a first page failed and no newer load has begun. If three days and then
    // seven are asked, a failure of the first changes nothing, while a failure of the second
    // restores the filter shown.
    if (hasFailed && !page && asked === this.asked) this.filter = this.shownFilter;
    return reply;
  }

  protected override takePage(page: number) {
    super.takePage(page);
    // `asked` describes the newest load, so this holds only as long as the page being taken is
    // that load's.
    this.shownFilter = this.asked.filter;
  }

  onOpenPanel = (type: PanelType, bottom: number): void => {
    if (!this.hasOptions()) return;
    // Both values are measured in the window, so their difference is the place inside the page: a
    // bar ending at 200 on a page starting at 88 puts the panel at 112. The frame is marked not
    // collapsable so that Android keeps a view to measure.
    this.frame.current?.measureInWindow((_left, top) => {
      this.panel = { type, top: bottom - top };
      // Another time is chosen by its date.
      if (type === 'time' && this.filter?.days) this.filter = { ...this.filter, days: undefined };
      this._refresh();
    });
  };

  private onClosePanel = () => {
    this.panel = undefined;
    this._refresh();
  };

  private search(filter: Filter, sensor: Sensor) {
    this.panel = undefined;
    // Must be set before reloadRows, because askPage reads it for the first page.
    this.filter = filter;
    const event = sensorEvent(sensor, filter, this.options);
    if (event) Analytics.track(...event);
    this._refresh();
    this.reloadRows();
  }

  private onConfirm = (filter: Filter) => {
    // Read before search, which clears the panel.
    const { type } = this.panel!;
    this.search(filter, type === 'time' ? 'moreTime' : type);
  };

  onDays = (days: 3 | 7): void => {
    if (!this.hasOptions()) return;
    const filter = this.filter ?? NO_FILTER;
    // A second tap on the same number of days takes it back: 3 after 3 gives undefined, 7 after 3
    // gives 7. Chosen dates and periods are emptied either way, since they are another way to say
    // when.
    const chosen = filter.days === days ? undefined : days;
    const sensor = days === 3 ? 'three' : 'seven';
    this.search({ ...filter, date: [], period: [], days: chosen }, sensor);
  };

  onReset = (): void => {
    this.panel = undefined;
    this.filter = null;
    this._refresh();
    this.reloadRows();
  };

  override renderPage() {
    const { panel, filter } = this;
    return (
      <View ref={this.frame} collapsable={false} style={styles.page}>
        <ConsultantRecordList parent={this} isHideToast />
        {panel && (
          <FilterPanel
            key={panel.type}
            parent={this}
            {...panel}
            filter={filter ?? NO_FILTER}
            options={this.options}
            onClose={this.onClosePanel}
            onConfirm={this.onConfirm}
            onExplain={() => this.explanation.current?.show()}
          />
        )}
        <PeriodAlert ref={this.explanation} parent={this} />
      </View>
    );
  }
}

class ConsultantRecordList extends PagedList<ConsultantRecord, { parent: ConsultantHome }> {
  /** An open panel lies where the bar was when it was tapped. */
  override selfProps() {
    // Reads the owner's panel at render time, so opening or closing one must redraw the list; both
    // do so through _refresh.
    return { ...super.selfProps(), scrollEnabled: !this.owner.panel };
  }

  override loadNextPage(done?: Done) {
    if (!this.isLastPage()) super.loadNextPage(done);
  }

  override renderSeparator() {
    return null;
  }

  override renderHeader() {
    const { topData, filter, panel, onOpenPanel, onDays, onReset } = this.owner;
    return (
      <>
        <BookingHeader parent={this} booking={topData.booking} />
        <ConsultFilter
          parent={this}
          filter={filter ?? NO_FILTER}
          open={panel?.type}
          onOpen={onOpenPanel}
          onDays={onDays}
          onReset={onReset}
        />
      </>
    );
  }

  protected override renderEnd() {
    // Takes the place of the usual end of the list when there are no rows; the header with the
    // filter stays, so the choice can be changed.
    if (this.owner.dataList?.length) return super.renderEnd();
    return <Empty desc="没有符合条件的咨询师~" backgroundColor={Variable.background_new} />;
  }

  override renderRow({ item }: ListRow<ConsultantRecord>) {
    const open = () => {
      // Checked at the tap and not at render, because hearsTaps changes without a redraw.
      if (this.owner.hearsTaps) this.naviTo('ConsultantDetail', { id: item.id });
    };
    return <ConsultantItem parent={this} data={item} onPress={open} />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
