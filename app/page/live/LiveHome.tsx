import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { PortraitOnFocus } from '@/common/widgets/PortraitOnFocus';
import { Page } from '@/core/Page';
import { Variable } from '@/design/Variable';

import { LiveNew } from './sections/LiveNew';
import { LiveStickyBar } from './sections/LiveStickyBar';
import { SubTabNaviNew } from './sections/SubTabNaviNew';

type Props = {
  /** A page of the member catalogue, which is then the `parent`. */
  hideTitle?: boolean;
};

/** All lectures, with their kinds at the side. */
export class LiveHome extends Page<object, unknown, Props> {
  static override navigationOptions = Page.NoneNaviHeader();

  private schedule = '';
  private list = createRef<LiveNew>();

  private handleSchedule = (schedule: string) => {
    this.schedule = schedule;
    this._refresh();
  };

  /** What other screens change are the lectures: the screen itself loads nothing. */
  override renew() {
    this.list.current?.renew();
  }

  override renderPage() {
    this.statusBarBlackWhite();
    const { hideTitle } = this.props;
    return (
      <View style={styles.page}>
        <PortraitOnFocus />
        {!hideTitle && <LiveStickyBar parent={this} schedule={this.schedule} />}
        <View style={styles.columns}>
          <View style={styles.kinds}>
            <SubTabNaviNew parent={this} />
          </View>
          <View style={styles.lectures}>
            <LiveNew
              ref={this.list}
              parent={this}
              isEmbedded={hideTitle}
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
  kinds: { width: '24%', backgroundColor: '#f7f7f7' },
  lectures: { width: '76%' },
});
