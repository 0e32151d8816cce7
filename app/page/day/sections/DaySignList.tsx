/*
 * Fills a paged list with day cards under a picture header and opens a card's detail screen when
 * it is pressed, or the login for a visitor. Paging comes from PagedList; the overrides change
 * just the looks and the rows.
 */
import { StyleSheet } from 'react-native';

import type { ListRow } from '@/common/widgets/lists/List';
import { PagedList } from '@/common/widgets/lists/PagedList';
import { LoginState } from '@/core/stores/LoginState';
import type { DayCard } from '@/page/home/records';

import { DayCardItem } from './DayCardItem';
import { LiveHeader, SHEET } from './LiveHeader';

export class DaySignList extends PagedList<DayCard> {
  override selfProps() {
    return { ...super.selfProps(), style: styles.list };
  }

  override renderHeader() {
    return <LiveHeader />;
  }

  override renderSeparator() {
    return null;
  }

  override renderRow({ item }: ListRow<DayCard>) {
    return <DayCardItem data={item} onNavi={this.onNavi} />;
  }

  /**
   * An arrow field, so that `this` is still the list when a row calls it.
   */
  private onNavi = (id: number) => {
    if (LoginState.getVisitorState()) this.showLogin();
    else this.naviTo('DayDetail', { id });
  };
}

const styles = StyleSheet.create({ list: { backgroundColor: SHEET } });
