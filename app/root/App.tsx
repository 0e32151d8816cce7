/*
 * Mounts the navigation stack together with the overlays that any screen may raise, and turns the
 * system's signals about the app's state into an `APP_ACTIVE` event, a usage report and a check
 * for a pending share. The signals come in through `onAppState`, which passes them on to
 * `uploadTime` and `tellActive`. Consent takes another way: a `PRIVACY` event from any screen
 * reaches `askConsent`, which opens the dialog through its ref.
 */
import { createRef } from 'react';
import { StyleSheet } from 'react-native';

import { PopupLayer } from '@/common/widgets/popups/PopupLayer';
import { Event } from '@/core/Event';
import { Page } from '@/core/Page';
import { currentToken } from '@/core/RequestParams';
import { Privacy } from '@/core/stores/Privacy';
import { AlertHost } from '@/platform/alert';
import { AppFrame } from '@/platform/AppFrame';
import { onAppState, type AppState } from '@/platform/appLife';
import { drawTextsPlainly } from '@/platform/plainTexts';
import { lockOrientation, StatusBar } from '@/platform/screen';
import { StandInHost } from '@/platform/standInSheet';
import { isAndroid } from '@/platform/system';
import { TouchRoot } from '@/platform/TouchRoot';
import { WheelPickerHost } from '@/platform/WheelPicker';

import { Navi } from './Navi';
import { ActivityModule } from './overlays/ActivityModule';
import { AppToast } from './overlays/AppToast';
import { Expire } from './overlays/Expire';
import { LoginModel } from './overlays/LoginModel';
import { NewCouponModule } from './overlays/NewCouponModule';
import { OneDayVip } from './overlays/OneDayVip';
import { PrivacyModal } from './overlays/PrivacyModal';
import { ShareListener } from './overlays/ShareListener';
import { UpgradeModule } from './overlays/UpgradeModule';

drawTextsPlainly();

/** Signals closer together than this are a flicker of the system's. */
const FLICKER_MS = 50;

/** The root component: the screens and, above them, what any screen may raise. */
export class App extends Page {
  /**
   * Restarted by each signal, not only by `active`, so it marks the beginning of the current
   * stretch in either state.
   */
  private foregroundSince = Date.now();
  private lastTriggerActive = true;
  private lastTriggerTime = Date.now();
  private privacyModal = createRef<PrivacyModal>();

  protected override async didMount() {
    this.whenLeaving(onAppState(this.onAppState));
    await Privacy.init();
    // The listener is added after the store's initialisation, because `askConsent` reads
    // `loginChecked` as soon as an event comes.
    this.listen(Event.PRIVACY, this.askConsent);
  }

  private onAppState = (state: AppState) => {
    const isActive = state === 'active';
    const seconds = (Date.now() - this.foregroundSince) / 1000;
    // Must follow the subtraction above; the other way round `seconds` would come out as about 0.
    this.foregroundSince = Date.now();
    if (isActive) void ShareListener.triggerEvent();
    else if (currentToken()) this.uploadTime(seconds);
    this.tellActive(isActive);
  };

  private tellActive(isActive: boolean) {
    const now = Date.now();
    // A dropped signal changes neither field, so the gap is measured from the last event sent, not
    // from the last signal. If `false` goes out at 1000 ms, a `true` at 1030 ms is dropped and one
    // at 1060 ms goes out.
    if (isActive === this.lastTriggerActive || now - this.lastTriggerTime < FLICKER_MS) return;
    this.lastTriggerActive = isActive;
    this.lastTriggerTime = now;
    Event.trigger(Event.APP_ACTIVE, isActive);
  }

  /** Reports how long a signed-in user had the app in the foreground. */
  uploadTime(seconds: number) {
    const times = Math.trunc(seconds);
    // The fraction is cut off before the comparison: 2.9 s becomes 2 and is not sent, so 3 is the
    // smallest value reported.
    if (times > 2) void this.sendReport('/stat/v1/app_active_time', { times });
  }

  private askConsent = () => {
    // Once the user has agreed the event has no effect here, which is why both the guide and each
    // arrival at `Main` may trigger it.
    if (!Privacy.getChecked('loginChecked')) this.privacyModal.current?.show();
  };

  override renderPage() {
    lockOrientation('portrait');
    StatusBar.setStyle(isAndroid ? 'light-content' : 'dark-content');
    StatusBar.setBackground(isAndroid ? 'rgb(70,70,70)' : 'transparent');
    return (
      <TouchRoot style={styles.app}>
        <AppFrame>
          <PopupLayer>
            <PopupLayer>
              <Navi />
            </PopupLayer>
            <UpgradeModule />
            <ActivityModule />
            <Expire />
            <ShareListener />
            <OneDayVip />
            <LoginModel />
            <NewCouponModule />
            <PrivacyModal ref={this.privacyModal} />
          </PopupLayer>
          <WheelPickerHost />
          <StandInHost />
          <AppToast />
          <AlertHost />
        </AppFrame>
      </TouchRoot>
    );
  }
}

const styles = StyleSheet.create({ app: { flex: 1 } });
