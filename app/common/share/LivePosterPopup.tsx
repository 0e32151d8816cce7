/*
 * Loads a lecture's posters and shows them as a swipe over a blurred page, with the share sheet on
 * top. `share` asks the service and hands the answer to `show`; what is shown then feeds both the
 * cards and the QR code laid on each. Saving and sharing come from the base classes, which reach
 * the cards through the `swipe` ref.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Blur } from '@/common/widgets/popups/Blur';
import { Variable } from '@/design/Variable';
import { QrCode } from '@/platform/QrCode';
import { hasNotch } from '@/platform/system';
import { addQuery } from '@/platform/webAddress';
import { Images } from '@/res/images';

import { POSTER_WIDTH, PosterSwipe, type PosterCard } from './PosterSwipe';
import { SwipePosterPopup } from './SwipePosterPopup';

/**
 * Scales with the poster: if `wWdith` is 375, the poster is 240 wide and the code 49.44.
 */
const QR_CODE = 0.206 * POSTER_WIDTH;

/** The posters of a lecture. The QR code on each comes as a picture or as the address that it holds. */
export type LivePosters = {
  /**
   * Without any, the swipe shows one card with the default poster.
   */
  imgs?: PosterCard[];
  /**
   * The finished picture; it wins over `invite_url`, which is then not drawn.
   */
  qrcode?: string;
  invite_url?: string;
  invite_params?: string;
};

/** Shows a lecture's posters to be saved or shared. */
export class LivePosterPopup extends SwipePosterPopup<LivePosters> {
  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: 'rgba(40,37,37,0.90)' } };
  }

  /** Fetches the posters of a lecture. */
  share = async (id: number): Promise<void> => {
    // After an error, or an answer without data, the pop-up stays closed and nothing is said here.
    const { result, data } = await this.query<LivePosters>('/qrcode/share', { type: 'live', id });
    if (result.error === 0 && data) this.show(data);
  };

  override renderCloseButton(): ReactNode {
    return null;
  }

  /**
   * An arrow function, since it is passed on as a prop and still has to read `shown` from this
   * pop-up.
   */
  private renderQrCode = () => {
    const { qrcode, invite_url = '', invite_params } = this.shown ?? {};
    // The parameters are added only when there are some; otherwise the address goes into the code
    // as it came.
    const address = invite_params ? addQuery(invite_url, invite_params) : invite_url;
    return (
      <View style={styles.qrcode}>
        {qrcode ? (
          <CacheImage source={{ uri: qrcode }} hideBackground style={styles.picture} />
        ) : (
          <QrCode value={address} size={QR_CODE} />
        )}
      </View>
    );
  };

  override renderBody() {
    // Until there is something to show, neither the cards nor the sheet exist.
    if (!this.shown) return null;
    const { imgs } = this.shown;
    return (
      <>
        <Blur parent={this} blurType="dark" />
        <View style={styles.page}>
          <ScrollView showsVerticalScrollIndicator={false}>
            <View style={{ height: hasNotch() ? 88 : 54 }} />
            <PosterSwipe
              ref={this.swipe}
              data={imgs}
              defaultPoster={Images.live_poster_default}
              renderQrCode={this.renderQrCode}
            />
            <View style={styles.underSheet} />
          </ScrollView>
        </View>
        {this.renderSheet()}
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, opacity: 0.95 },
  underSheet: { height: 150 },
  picture: { width: '100%', height: '100%' },
  qrcode: {
    position: 'absolute',
    right: 0.097 * POSTER_WIDTH,
    bottom: 0.041 * Variable.wWdith,
    width: QR_CODE,
    height: QR_CODE,
  },
});
