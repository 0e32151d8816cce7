/*
 * Puts one note into each of the poster templates and shows them as slides of a carousel. Every
 * slide is wrapped in a PosterView whose ref is kept under the slide's index, so that the current
 * one can be handed out for saving or sharing.
 */
import { StyleSheet } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import { CarouselView } from '@/common/widgets/tabs/CarouselView';
import { GA } from '@/core/GA';
import { Variable } from '@/design/Variable';

import type { NoteShareData } from '../records';
import { PaperPoster } from './PaperPoster';
import { PicturePoster } from './PicturePoster';
import { POSTER } from './posterParts';

/**
 * The order sets the slides and the number in the event: PicturePoster is reported as 1,
 * PaperPoster as 2.
 */
const TEMPLATES = [PicturePoster, PaperPoster];

/** The posters of a note, side by side: the one in the middle is saved or shared. */
export class NoteSwipe extends CarouselView<(typeof TEMPLATES)[number], { note: NoteShareData }> {
  private posters: (PosterView | null)[] = [];

  override getData() {
    return TEMPLATES;
  }

  /**
   * Each call also records the event, so call it once per save or share. The result is empty while
   * the slide is not mounted.
   */
  getShotCircle(): PosterView | null | undefined {
    const index = this.getCurrentIndex();
    GA.event('EVENT_NOTE_SUCCESS_POSTER', String(index + 1));
    return this.posters[index];
  }

  override selfProps() {
    return {
      sliderWidth: Variable.wWdith,
      width: this.wp(70) + 2 * this.wp(2.5),
      height: POSTER.height,
    };
  }

  override renderOne({
    item: Template,
    index,
  }: {
    item: (typeof TEMPLATES)[number];
    index: number;
  }) {
    return (
      <PosterView
        ref={(poster) => void (this.posters[index] = poster)}
        quality={0.9}
        style={styles.poster}
      >
        <Template {...this.props.note} />
      </PosterView>
    );
  }
}

const styles = StyleSheet.create({
  poster: { ...POSTER, alignSelf: 'center', overflow: 'hidden', backgroundColor: Variable.white },
});
