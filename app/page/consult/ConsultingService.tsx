/*
 * Shows two swipeable pages under one tab bar, an introduction and the list of consultants, with a
 * share button laid over the top right corner. The bar is moved from two sides: taps go through
 * the props that SwipeTabs hands to renderTabBar, while the ZIXUN event reaches it through a ref.
 * The page elements are created with the instance and get it as their parent.
 */
import { createRef } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { ScrollableTabBar } from '@/common/widgets/tabs/ScrollableTabBar';
import { SwipeTabs } from '@/common/widgets/tabs/SwipeTabs';
import { IMAGE_HOST } from '@/core/AppConfig';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Analytics } from '@/platform/analytics';

import { ConsultantHome } from './ConsultantHome';
import { ConsultIntroPage } from './ConsultIntroPage';
import { shareCard } from './shareCard';

/**
 * Must keep the order of `pages` below: index 0 is the introduction, 1 the consultants. The event
 * handler and the analytics both go by index.
 */
const TABS = [{ name: '咨询介绍' }, { name: '全部咨询师' }];

/** The tab of the family consultations. */
export class ConsultingService extends Page {
  static override navigationOptions = Page.NoneNaviHeaderHasTabBar();

  private consultants = createRef<ConsultantHome>();
  private bar = createRef<ScrollableTabBar>();
  private pages = [
    { name: 'intro', page: <ConsultIntroPage parent={this} /> },
    {
      name: 'consultants',
      page: <ConsultantHome ref={this.consultants} parent={this} />,
      isBuiltAtOnce: true,
    },
  ];

  protected override didMount() {
    // An event without a payload, or with a page other than 'Consultant', leads to the
    // introduction.
    this.listen(Event.ZIXUN, (asked) =>
      this.bar.current?.goToPage(asked?.page === 'Consultant' ? 1 : 0),
    );
  }

  /** A consultation was booked. */
  override renew() {
    // Does nothing while the list isn't mounted, as the ref is null then.
    this.consultants.current?.renew();
  }

  private tell = (index: number) =>
    Analytics.track('chick_consulting_tab', { consulting_tab_name: TABS[index]!.name });

  private _shareMini = async () => {
    Analytics.track('consulting_click_share_button', {
      consultantion_introduction_page_name: '咨询介绍页',
    });
    const picture = `${IMAGE_HOST}/stable/zxShare.png`;
    const path = 'pages/consult/consult';
    this.showMsg(await shareCard({ title: '家庭教育咨询服务介绍', path, picture }));
  };

  override renderPage() {
    this.statusBarBlackWhite();
    return (
      <View style={styles.page}>
        <SwipeTabs
          tabs={this.pages}
          onChangeTab={this.tell}
          renderTabBar={(bar) => (
            <ScrollableTabBar
              ref={this.bar}
              tabArray={TABS}
              {...bar}
              goToPage={(index) => {
                // This goToPage stands after the spread of `bar`, so it replaces the one in there
                // and has to call it itself.
                if (index === bar.activeTab) this.tell(index); // a tap on its own name counts, too
                bar.goToPage(index);
              }}
            />
          )}
        />
        <TouchableOpacity
          style={styles.share}
          hitSlop={10}
          accessibilityRole="button"
          accessibilityLabel="分享"
          onPress={() => void this._shareMini()}
        >
          <IconFont name="ShareNew" size={26} color={Variable.black_two} />
        </TouchableOpacity>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: Variable.barHeight, backgroundColor: Variable.white },
  share: { position: 'absolute', top: Variable.barHeight + 7, right: 14 },
});
