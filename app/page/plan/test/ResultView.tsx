/*
 * Draws the outcome of a test from its props alone: a picture for passed or failed, two texts,
 * room for more content, and a row of buttons. The line of counts is a component of its own, which
 * a caller can put into that room. Everything comes in a fragment, so the parent decides on the
 * layout around it.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button, type ButtonProps } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

type Props = {
  hasPassed: boolean;
  headline: string;
  text: string;
  children?: ReactNode;
  /**
   * The text is also the React key, so no two buttons may share one. A style given here is
   * overridden, because the row sets its own after the spread.
   */
  buttons: ButtonProps[];
};

/** How a test went, and what to do next. */
export const ResultView = ({ hasPassed, headline, text, children, buttons }: Props) => (
  <>
    <Image
      source={hasPassed ? Images.pic_practice_bg_success : Images.pic_practice_bg_fail}
      style={styles.picture}
    />
    <Text style={styles.headline}>{headline}</Text>
    <Text style={styles.text}>{text}</Text>
    {children}
    <View style={styles.buttons}>
      {buttons.map((button) => (
        <Button key={button.text} {...button} style={styles.button} />
      ))}
    </View>
  </>
);

/**
 * Drawn as given: the total isn't added up here, so the caller must pass numbers that agree.
 */
type Counts = { total: number; right: number; wrong: number };

export const ResultCounts = ({ total, right, wrong }: Counts) => (
  <Text style={styles.counts}>
    共<Text style={styles.number}>{` ${total} `}</Text>题　答对
    <Text style={[styles.number, styles.right]}>{` ${right} `}</Text>道　答错
    <Text style={[styles.number, styles.wrong]}>{` ${wrong} `}</Text>题
  </Text>
);

/**
 * The picture keeps 750 to 342: a width of 375 gives a height of 171.
 */
const WIDTH = Variable.wWdith;

const styles = StyleSheet.create({
  picture: { width: WIDTH, height: (WIDTH * 342) / 750 },
  headline: {
    marginTop: 24,
    textAlign: 'center',
    fontSize: Variable.font24,
    fontWeight: '600',
    color: Variable.black_three,
  },
  text: {
    marginTop: 10,
    marginHorizontal: 32,
    textAlign: 'center',
    fontSize: Variable.font15,
    lineHeight: 23,
    color: Variable.dark_grey,
  },
  counts: {
    marginTop: 20,
    textAlign: 'center',
    fontSize: Variable.font15,
    color: Variable.dark_grey,
  },
  number: { fontWeight: '600', color: Variable.black_three },
  right: { color: '#5AD46E' },
  wrong: { color: '#FF8787' },
  buttons: { flexDirection: 'row', gap: 14, marginTop: 40, marginHorizontal: 20 },
  button: { flex: 1 },
});
