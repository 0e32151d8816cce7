/*
 * Lays out posters as cards of a carousel and keeps a ref to each, so that the one at the current
 * index can be captured. The same QR code is drawn inside every card and is therefore part of its
 * picture.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, type ImageSourcePropType } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { CarouselView } from '@/common/widgets/tabs/CarouselView';
import { Variable } from '@/design/Variable';

import { PosterView } from './PosterView';

export type PosterCard = { url: string };

type Props = {
  /** Stands in where the service has no poster. */
  defaultPoster: ImageSourcePropType;
  /** Lies on every poster. */
  renderQrCode: () => ReactNode;
};

/** Posters to choose from: the one in the middle is saved or shared. */
export class PosterSwipe extends CarouselView<PosterCard | undefined, Props> {
  /**
   * By index in the data; React puts null here when a card goes.
   */
  private cards: (PosterView | null)[] = [];

  override getData() {
    const cards = super.getData();
    // One undefined entry makes one card, which `renderOne` fills with the default poster, so an
    // empty list can still be shared.
    return cards.length ? cards : [undefined];
  }

  getShotWX(): PosterView | null | undefined {
    return this.cards[this.getCurrentIndex()];
  }

  override renderOne({ item, index }: { item?: PosterCard; index: number }) {
    const { defaultPoster, renderQrCode } = this.props;
    // `void` keeps the ref callback from returning the assigned card.
    return (
      <PosterView ref={(card) => void (this.cards[index] = card)} radius={7} style={styles.card}>
        {item ? (
          <CacheImage source={{ uri: item.url }} resizeMode="stretch" style={styles.picture} />
        ) : (
          <Image source={defaultPoster} resizeMode="stretch" style={styles.picture} />
        )}
        {renderQrCode()}
      </PosterView>
    );
  }
}

export const POSTER_WIDTH = 0.64 * Variable.wWdith;

/**
 * The height follows from the width at 168 to 96: a card 240 wide is 420 high.
 */
const styles = StyleSheet.create({
  card: {
    width: POSTER_WIDTH,
    height: (POSTER_WIDTH * 168) / 96,
    backgroundColor: Variable.white,
  },
  picture: { width: '100%', height: '100%' },
});
