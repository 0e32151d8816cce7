import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

type Props = {
  title: string;
  /** A line that says what the section is good for. */
  line?: string;
  /** Right behind the title. */
  button?: ReactNode;
  /** What the button at the right end is called, and what it opens. */
  more?: { text: string; onPress: () => void };
  /** In place of that button. */
  right?: ReactNode;
};

/** Stands above a section of the college screens and of the course home. */
export const SectionHeading = ({ title, line, button, more, right }: Props) => (
  <View style={styles.heading}>
    <View style={styles.texts}>
      <View style={styles.top}>
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {button}
      </View>
      {line ? <Text style={styles.line}>{line}</Text> : null}
    </View>
    {right}
    {more && (
      <TouchableOpacity
        style={styles.more}
        hitSlop={12}
        accessibilityRole="button"
        accessibilityLabel={more.text + title}
        onPress={more.onPress}
      >
        <Text style={styles.moreText}>{more.text}</Text>
        <IconFont name="RightArrow" size={12} color={Variable.basalt_grey} />
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'flex-start', marginTop: 20, marginBottom: 12 },
  texts: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    flexShrink: 1,
    fontSize: Variable.font18,
    lineHeight: 25,
    fontWeight: '600',
    color: Variable.black_five,
  },
  line: { marginTop: 2, fontSize: Variable.font12, lineHeight: 17, color: Variable.basalt_grey },
  more: { flexDirection: 'row', alignItems: 'center', height: 25, marginLeft: 12 },
  moreText: { marginRight: 2, fontSize: Variable.font13, color: Variable.basalt_grey },
});
