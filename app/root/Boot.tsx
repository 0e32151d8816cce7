/*
 * Covers the start of the app with a splash picture, or a plain white view on iOS, until fonts,
 * navigation and stores are ready, and then gives way to the guide or `Main`. `willMount` prepares
 * the push services and `didMount` starts the loading. `afterStores` runs when all of that is done
 * and leads to `redirect`, at once on iOS and after the splash time elsewhere. A link that was
 * waiting is opened last, when the first real screen has been chosen.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Data } from '@/core/Data';
import { takeWaitingLink } from '@/core/outsideLinks';
import { whenAttached } from '@/core/navigation';
import { Net } from '@/core/Net';
import { Page } from '@/core/Page';
import { Push } from '@/core/Push';
import { schemeOfAppLink } from '@/core/schemeLink';
import { ChannelData } from '@/core/stores/ChannelData';
import { GuideMgr } from '@/core/stores/GuideMgr';
import { LoginToken } from '@/core/stores/LoginToken';
import { Privacy } from '@/core/stores/Privacy';
import { PushToken } from '@/core/stores/PushToken';
import { enterAsVisitor } from '@/core/userConfig';
import { loadFonts } from '@/design/loadFonts';
import { Variable } from '@/design/Variable';
import { ChannelModule } from '@/platform/channel';
import { isIOS, os } from '@/platform/system';
import { Images } from '@/res/images';

import { EntryPage } from './EntryPage';
import { ShareListener } from './overlays/ShareListener';

/** How long Android shows the splash after the stores were loaded. */
const SPLASH_MS = 1200;

/** The first screen: shows the splash, loads the stores and chooses the first real screen. */
export class Boot extends EntryPage {
  static override navigationOptions = Page.NoneNaviHeader();

  protected override willMount() {
    Push.saveHuaweiToken();
    Push.saveOppoToken();
    Push.addHuaweiReceiveOpenNotifiListener();
    void Privacy.init().then(() => {
      // The check has to wait for the store, and without consent this listener is not added at
      // all.
      if (Privacy.getChecked('loginChecked')) Push.addOpenNotifiLaunchAppListener();
    });
    super.willMount();
  }

  protected override didMount() {
    Push.reduceBadge();
    // Started beside the stores rather than after them, so the wait lasts as long as the slowest
    // of the three and not as long as their sum.
    const ready = Promise.all([loadFonts(), whenAttached()]);
    void Data.init(() => void ready.then(() => this.afterStores()));
  }

  protected override willUnmount() {
    Push.removeNotifiListener();
  }

  private afterStores() {
    if (Privacy.getChecked('loginChecked')) {
      PushToken.init();
      Net.init();
    }
    if (isIOS) {
      void this.redirect();
      return;
    }
    // A failed lookup is swallowed, and the splash timer below waits for neither outcome.
    ChannelModule.getChannel().then(
      () => ChannelData.isFirstOpen && ChannelData.updateChannelState(),
      () => undefined,
    );
    const timer = setTimeout(() => void this.redirect(), SPLASH_MS);
    // Leaving the screen early cancels the pending `redirect`, which would otherwise still reset
    // the navigation from a screen that is gone.
    this.whenLeaving(() => clearTimeout(timer));
  }

  async redirect() {
    enterAsVisitor(); // also for a link that opens before the way into `Main` is clear
    if (!LoginToken.getToken() && GuideMgr.isNeedShowGuide()) this.naviAndResetTo('Guide');
    else await this.enterMain();
    void ShareListener.triggerEvent(); // one that the app did not come back from
    this.openLink(await takeWaitingLink());
  }

  /** A link to the trampoline is taken apart here. */
  private openLink(link: string | null) {
    const target = link && schemeOfAppLink(link, os);
    if (!target) return;
    const isTrampoline = target.indexOf('NotificationNavi') > 0;
    // `?navi=` is 6 characters long, so the slice begins right at the encoded target: a link
    // ending in `NotificationNavi?navi=Page%3Fid%3D7` opens `Page?id=7`. Taking it apart here
    // spares the detour over the trampoline's own screen.
    this.naviByScheme(isTrampoline ? decode(target.slice(target.indexOf('?navi=') + 6)) : target);
  }

  override renderPage() {
    this.statusBarLight();
    if (isIOS) return <View style={styles.page} />;
    return (
      <Image source={Images.splash} style={styles.splash} resizeMode="cover" fadeDuration={0} />
    );
  }
}

function decode(text: string): string {
  try {
    // Throws a `URIError` on a broken percent sequence such as a lone `%`; the caller then gets an
    // empty text instead of an exception.
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  splash: {
    width: Variable.wWdith,
    height: Variable.wHeight,
    backgroundColor: Variable.white,
  },
});
