/*
 * Draws the titled sections of a kit's page: a plain text, and a list of related kits. Both are
 * wrapped in Block, so heading and spacing are changed in one place. Nothing here keeps state; a
 * tap on a related kit hands its id to the caller, which decides what happens.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { KitDetail } from '../records';

const Block = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <View style={styles.mark} />
      <Text style={styles.title}>{title}</Text>
    </View>
    {children}
  </View>
);

/**
 * Without numberOfLines the text is shown in full.
 */
type TextProps = { title: string; text: string; numberOfLines?: number };

/** A part of a parenting kit. */
export const KitText = ({ title, text, numberOfLines }: TextProps) => (
  <Block title={title}>
    <Text style={styles.text} numberOfLines={numberOfLines}>
      {text}
    </Text>
  </Block>
);

type RelatedProps = {
  kits?: KitDetail['relation_silk_bag'];
  onPress: (id: number | string) => void;
};

/**
 * The default replaces undefined, not null, so kits must be an array or left out. An empty array
 * still draws the heading. A line goes above each row but the first: three kits get two lines,
 * above the second and the third. The id is also the row's key, so it must be unique within the
 * list.
 */
export const RelatedKits = ({ kits = [], onPress }: RelatedProps) => (
  <Block title="相关锦囊">
    {kits.map(({ id, name }, place) => (
      <TouchableOpacity
        key={id}
        style={[styles.related, place > 0 && styles.lined]}
        activeOpacity={0.7}
        accessibilityRole="button"
        onPress={() => onPress(id)}
      >
        <Image source={Images.icon_parenting_kit} style={styles.icon} />
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
      </TouchableOpacity>
    ))}
  </Block>
);

const styles = StyleSheet.create({
  section: { marginTop: 10, padding: 16, backgroundColor: Variable.white },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: 10 },
  mark: { width: 3, height: 14, borderRadius: 2, backgroundColor: Variable.light_oragge },
  title: {
    marginLeft: 8,
    fontSize: Variable.font16,
    fontWeight: '600',
    color: Variable.black_five,
  },
  text: { fontSize: Variable.font15, lineHeight: 25, color: Variable.greyish_brown },
  related: { height: 48, flexDirection: 'row', alignItems: 'center' },
  lined: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Variable.light_grey },
  icon: { width: 24, height: 24 },
  name: { flex: 1, marginLeft: 8, fontSize: Variable.font14, color: Variable.black_five },
});
