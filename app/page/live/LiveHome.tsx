import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { PortraitOnFocus } from '@/common/widgets/media/PortraitOnFocus';
import { Page } from '@/core/Page';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';

import { LiveNew } from './sections/LiveNew';
import { LiveStickyBar } from './sections/LiveStickyBar';
import { SubTabNaviNew } from './sections/SubTabNaviNew';

type Props = {
  /** A page of the member catalogue, … */
  hideTitle?: boolean;
  /** … which hears where a drag has left the list. */
  follow?: (offset: number) => void;
};

/** All lectures, with their kinds at the side: a tap there leads the list, and the list shows where it is. */
export class LiveHome extends Page<object, unknown, Props> {
  static override navigationOptions = Page.NoneNaviHeader();

  private schedule = '';
  private kinds = createRef<SubTabNaviNew>();
  private list = createRef<LiveNew>();

  /** Of the kinds, not of the lectures. */
  scrollToTop(): void {
    this.kinds.current?.scrollToTop();
  }

  private goTo = (kind: number) => {
    this.list.current?.goTo(kind);
    this.askMissing();
  };

  private onReach = (kind: number) => this.kinds.current?._parentShowOrHide(kind, false);

  /** The list knows the page with the lectures of the year, and the title bar leads there. */
  private handleSchedule = (schedule: string) => {
    this.schedule = schedule;
    this._refresh();
    this.askMissing();
  };

  /** A broken line costs both columns: the one that has come again asks for the other. */
  private askMissing() {
    for (const { current: column } of [this.kinds, this.list])
      if (column?.result.error) column.refresh();
  }

  /** What other screens change are the lectures: the screen itself loads nothing. */
  override renew() {
    this.list.current?.renew();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { hideTitle, follow } = this.props;
    return (
      <View style={styles.page}>
        <PortraitOnFocus />
        {!hideTitle && <LiveStickyBar parent={this} schedule={this.schedule} />}
        <View style={styles.columns}>
          <View style={styles.kinds}>
            <SubTabNaviNew ref={this.kinds} parent={this} onChoose={this.goTo} />
          </View>
          <View style={styles.lectures}>
            <LiveNew
              ref={this.list}
              parent={this}
              isEmbedded={hideTitle}
              follow={follow}
              onReach={this.onReach}
              onChange={this.handleSchedule}
            />
          </View>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  columns: { flex: 1, flexDirection: 'row' },
  kinds: { width: '24%', backgroundColor: Colour.page },
  lectures: { width: '76%' },
});
