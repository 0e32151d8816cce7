/*
 * Turns the image carousel into a vertical one for single lines of text, without page dots. The
 * carousel's height and the text's line height are both 20 and must change together, or slogans
 * get cut.
 */
import { StyleSheet, Text } from 'react-native';

import { CycleImage } from '@/common/widgets/tabs/CycleImage';
import { Variable } from '@/design/Variable';

/** Slogans on one line, one after the other. */
export class WeekCourseCarousel extends CycleImage<string> {
  override selfProps() {
    return {
      ...super.selfProps(),
      horizontal: false,
      showsPagination: false,
      style: styles.carousel,
    };
  }

  override renderOne(slogan: string) {
    return (
      <Text style={styles.slogan} numberOfLines={1}>
        {slogan}
      </Text>
    );
  }
}

const styles = StyleSheet.create({
  carousel: { height: 20 },
  slogan: { fontSize: Variable.font12, lineHeight: 20, color: '#b4b4b4' },
});
