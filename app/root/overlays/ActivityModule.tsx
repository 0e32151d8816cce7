/*
 * Waits for a campaign's picture and then shows it in a popup above whatever screen asked for it.
 * An `ACTIVITY` event brings the campaign to `raise`, which drops it if there is no picture, if
 * the user has moved on or if it was the last one shown. `ActivityPopup` keeps the campaign it was
 * given, draws its picture and follows its link on a tap.
 */
import { createRef } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { Popup } from '@/common/widgets/popups/Popup';
import { Area } from '@/core/Area';
import { Event } from '@/core/Event';
import { currentRoute } from '@/core/navigation';
import { offersSharing, withWebToken } from '@/core/schemeLink';
import { LoginToken } from '@/core/stores/LoginToken';
import { Variable } from '@/design/Variable';
import type { ActivityWindow } from '@/page/home/records';
import { Images } from '@/res/images';

/**
 * Raises the campaign picture when it is there: until then the popup would be a dark screen. Home asks
 * for it whenever it is drawn, but who has closed a campaign sees it again with the next feed only.
 */
export class ActivityModule extends Area {
  private popup = createRef<ActivityPopup>();
  /**
   * Compared by identity, not by content: the same object is ignored when it comes again, while a
   * newly fetched one counts as new even if its fields are equal.
   */
  private shown?: ActivityWindow;

  protected override didMount() {
    this.listen(Event.ACTIVITY, ({ data }) => void this.raise(data));
  }

  private async raise(window: ActivityWindow) {
    if (!window.window_pic) return;
    const asker = currentRoute()?.name;
    try {
      await Image.prefetch(window.window_pic);
    } catch {
      // `shown` is still unset for this campaign, so the next event tries the picture again.
      return;
    }
    // Who has gone on meanwhile isn't held up there.
    if (currentRoute()?.name !== asker || window === this.shown) return;
    // Several events with the same campaign may be waiting for the picture at once. The first to
    // arrive here claims it, and the others then stop at the check above.
    this.shown = window;
    this.popup.current?.show(window);
  }

  override renderArea() {
    return <ActivityPopup ref={this.popup} parent={this} />;
  }
}

class ActivityPopup extends Popup {
  private window: ActivityWindow | undefined;

  override show = (window?: ActivityWindow) => {
    this.window = window;
    super.show();
    // `window` is a plain field and not React state, so setting it doesn't redraw anything by
    // itself.
    this._refresh();
  };

  override selfProps() {
    return {
      ...super.selfProps(),
      coverScreen: true,
      style: { backgroundColor: 'rgba(40,37,37,0.8)' },
    };
  }

  private onPress = () => {
    // `show` may be called without a campaign; the empty object keeps the destructuring from
    // throwing, and the tap then just closes the popup.
    const { app_link, name } = this.window ?? {};
    if (app_link) {
      this.naviByScheme(withWebToken(app_link, LoginToken.getWebUS()), {
        showShare: offersSharing(app_link),
        title: name,
      });
    }
    this.hide();
  };

  override renderCloseButton() {
    return null;
  }

  /**
   * Should the picture fail to draw in spite of the preloading, `onError` closes the popup, so
   * that no dark screen is left with only a close button.
   */
  override renderBody() {
    return (
      <View style={styles.page}>
        <TouchableOpacity activeOpacity={0.9} accessibilityRole="button" onPress={this.onPress}>
          <Image
            source={{ uri: this.window?.window_pic }}
            style={styles.picture}
            onError={() => this.hide()}
          />
        </TouchableOpacity>
        {this.renderBottomClose()}
      </View>
    );
  }

  private renderBottomClose() {
    return (
      <TouchableOpacity
        style={styles.close}
        accessibilityRole="button"
        accessibilityLabel="关闭"
        onPress={() => this.hide()}
      >
        <Image source={Images.bottom_close_button} style={styles.closePicture} />
      </TouchableOpacity>
    );
  }
}

/**
 * The picture fills 73.3% of the screen's width and keeps a shape of 275 to 378: on a screen 375
 * wide it measures about 275 by 378.
 */
const width = 0.733 * Variable.wWdith;

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width, height: (width * 378) / 275, borderRadius: 16 },
  close: { marginTop: 24 },
  closePicture: { width: 44, height: 44 },
});
