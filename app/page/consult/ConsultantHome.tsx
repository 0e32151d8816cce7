import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Empty } from '@/common/widgets/Empty';
import type { ListRow } from '@/common/widgets/List';
import { PagedList } from '@/common/widgets/PagedList';
import { PagedPage } from '@/common/widgets/PagedPage';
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
type OpenPanel = { type: PanelType; top: number };

/** All counsellors, or those that fit; above them the parent's bookings. */
export class ConsultantHome extends PagedPage<ConsultantRecord> {
  topData: ConsultTop = {};
  /** Null until something was chosen. Taken back when its counsellors don't come. */
  filter: Filter | null = null;
  private shownFilter: Filter | null = null;
  panel?: OpenPanel;
  /** Taps on the rows count; on Android they would get there through a panel. */
  hearsTaps = true;
  private frame = createRef<View>();
  private explanation = createRef<PeriodAlert>();

  protected override didMount() {
    void this._getTopDate();
    if (isAndroid) this.followPanels();
  }

  private followPanels() {
    let pending: ReturnType<typeof setTimeout> | undefined;
    this.listenDevice<boolean>('_scrollTopEnable', (isUncovered) => {
      clearTimeout(pending);
      if (isUncovered) pending = setTimeout(() => (this.hearsTaps = true), 400);
      else this.hearsTaps = false;
    });
    this.whenLeaving(() => clearTimeout(pending));
  }

  /** The choices of the filter, and the bookings. */
  async _getTopDate(): Promise<void> {
    const { result, data } = await this.query<ConsultTop>('/consult/v1/top');
    if (result?.error !== 0 || !data) return;
    this.topData = data;
    this._refresh();
  }

  private get options() {
    return this.topData.option ?? {};
  }

  override async askPage(page: number, per: number) {
    const filter = page ? this.shownFilter : this.filter;
    const params = { ...listParams(filter, this.options), page, per };
    const reply = await this.query<Reply>('/consult/v1/list', params);
    if (reply.result?.error === 0) this.shownFilter = filter;
    else if (filter === this.filter) this.filter = this.shownFilter;
    return reply;
  }

  onOpenPanel = (type: PanelType, bottom: number): void => {
    if (!this.topData.option) {
      void this._getTopDate();
      return;
    }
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
    this.filter = filter;
    const event = sensorEvent(sensor, filter, this.options);
    if (event) Analytics.track(...event);
    this._refresh();
    this.reloadRows();
  }

  private onConfirm = (filter: Filter) => {
    const { type } = this.panel!;
    this.search(filter, type === 'time' ? 'moreTime' : type);
  };

  onDays = (days: 3 | 7): void => {
    const filter = this.filter ?? NO_FILTER;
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

class ConsultantRecordList extends PagedList<ConsultantRecord> {
  private get home() {
    return this.owner as unknown as ConsultantHome;
  }

  override renderSeparator() {
    return null;
  }

  override renderHeader() {
    const { topData, filter, panel, onOpenPanel, onDays, onReset } = this.home;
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
    if (this.home.dataList?.length) return super.renderEnd();
    return <Empty desc="没有符合条件的咨询师~" backgroundColor={Variable.background_new} />;
  }

  override renderRow({ item }: ListRow<ConsultantRecord>) {
    const open = () => {
      if (this.home.hearsTaps) this.naviTo('ConsultantDetail', { id: item.id });
    };
    return <ConsultantItem parent={this} data={item} onPress={open} />;
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Variable.background_new } });
