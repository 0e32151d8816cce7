import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { MoreButton } from '@/common/widgets/parts/MoreButton';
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
      <MoreButton
        text={more.text}
        label={more.text + title}
        style={styles.more}
        onPress={more.onPress}
      />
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
  more: { height: 25, marginLeft: 12 },
});
