/*
 * Shows the posters of a lecture in a carousel, each with a QR code on it, above the sheet for
 * saving and sharing. Posters arrive through show, are kept in a field and drawn from there. When
 * a picture is wanted, the popup asks the carousel for the card in the middle, which is the view
 * to be captured. A lecture without pictures gets one card with the default poster.
 */
import { createRef, type ReactNode } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { QrCode } from '@/platform/QrCode';
import { hasNotch } from '@/platform/system';
import { addQuery } from '@/platform/webAddress';
import { Images } from '@/res/images';

import { Blur } from '../widgets/Blur';
import { CacheImage } from '../widgets/CacheImage';
import { CarouselView } from '../widgets/CarouselView';
import { PosterPopup } from './PosterPopup';
import { PosterView } from './PosterView';

/** The posters of a lecture. The QR code on each comes as a picture or as the address that it holds. */
export type LivePosters = {
  imgs?: { url: string }[];
  qrcode?: string;
  invite_url?: string;
  invite_params?: string;
};

/** Shows a lecture's posters to be saved or shared. */
export class LivePosterPopup extends PosterPopup {
  /**
   * Undefined until the first show, and the body stays empty so long.
   */
  private posters?: LivePosters;
  private swipe = createRef<LiveSwipe>();

  override selfProps() {
    return { ...super.selfProps(), style: { backgroundColor: 'rgba(40,37,37,0.90)' } };
  }

  override show(posters: LivePosters): void {
    // Stored before the redraw, since renderBody reads the field.
    this.posters = posters;
    this._refresh();
    super.show();
  }

  protected override poster() {
    // Undefined while the carousel isn't mounted.
    return this.swipe.current?.getShotWX();
  }

  protected override shareDetails() {
    return { action: 'CourseBagShareSuccess' };
  }

  override renderCloseButton(): ReactNode {
    return null;
  }

  /**
   * An arrow function, as the carousel calls it without the popup as its owner.
   */
  private renderQrCode = () => {
    const { qrcode, invite_url = '', invite_params } = this.posters ?? {};
    // A ready picture wins; the address is drawn as a code only without one, with invite_params
    // added to it where there are any.
    if (qrcode)
      return <CacheImage source={{ uri: qrcode }} hideBackground style={styles.picture} />;
    const address = invite_params ? addQuery(invite_url, invite_params) : invite_url;
    return <QrCode value={address} size={QR_CODE} />;
  };

  override renderBody() {
    if (!this.posters) return null;
    const { imgs } = this.posters;
    return (
      <>
        <Blur parent={this} blurType="dark" />
        <View style={styles.page}>
          <ScrollView showsVerticalScrollIndicator={false}>
            <View style={{ height: hasNotch() ? 88 : 54 }} />
            <LiveSwipe
              ref={this.swipe}
              data={imgs}
              isDefault={!imgs?.length}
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

type Card = { url?: string };
type SwipeProps = { isDefault: boolean; renderQrCode: () => ReactNode };

class LiveSwipe extends CarouselView<Card, SwipeProps> {
  /**
   * By the index of the item, so that the current index finds its view. React puts null here when
   * a card is unmounted.
   */
  private cards: (PosterView | null)[] = [];

  override getData(): Card[] {
    // One empty card instead of none: renderOne still runs, finds no url and draws the default
    // picture under the QR code.
    return this.props.isDefault ? [{}] : super.getData();
  }

  /** The poster in the middle. */
  getShotWX(): PosterView | null | undefined {
    return this.cards[this.getCurrentIndex()];
  }

  override renderOne({ item, index }: { item: Card; index: number }) {
    return (
      <PosterView ref={(card) => void (this.cards[index] = card)} style={styles.card}>
        {item.url ? (
          <CacheImage source={{ uri: item.url }} resizeMode="stretch" style={styles.picture} />
        ) : (
          <Image source={Images.live_poster_default} resizeMode="stretch" style={styles.picture} />
        )}
        <View style={styles.qrcode}>{this.props.renderQrCode()}</View>
      </PosterView>
    );
  }
}

/**
 * The card's sizes follow from this width. With wWdith at 375 the card is 240 wide and 240 * 168 /
 * 96 = 420 high.
 */
const WIDTH = 0.64 * Variable.wWdith;
/**
 * Both the size of the drawn code and of the box that holds it, so the two must stay equal; 49.44
 * for a card 240 wide.
 */
const QR_CODE = 0.206 * WIDTH;

const styles = StyleSheet.create({
  page: { flex: 1, opacity: 0.95 },
  underSheet: { height: 150 },
  card: {
    alignSelf: 'center',
    width: WIDTH,
    height: (WIDTH * 168) / 96,
    borderRadius: 7,
    overflow: 'hidden',
    backgroundColor: Variable.white,
  },
  picture: { width: '100%', height: '100%' },
  qrcode: {
    position: 'absolute',
    right: 0.097 * WIDTH,
    bottom: 0.041 * Variable.wWdith,
    width: QR_CODE,
    height: QR_CODE,
  },
});
