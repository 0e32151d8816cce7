/*
 * Two sheets to look things up in: the icons of the font, and the app's pictures. Both go by the
 * keys of their maps, `glyphMap` and `Images`, so a new entry turns up without a change here.
 */
import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { glyphMap } from '@/design/glyphMap';
import { IconFont, type IconName } from '@/design/IconFont';
import { loadFonts } from '@/design/loadFonts';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** Every icon of the font, large and as small as in a line of text. */
export default function Icons() {
  const [isReady, setReady] = useState(false);
  // Nothing is drawn until the font is there, as its glyphs would otherwise show as empty boxes or
  // stray characters. `void` drops the promise, because an effect may return nothing but a cleanup
  // function.
  useEffect(() => void loadFonts().then(() => setReady(true)), []);
  if (!isReady) return null;
  // `Object.keys` yields plain strings; the cast gives them back the type that `IconFont` asks
  // for.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {(Object.keys(glyphMap) as IconName[]).map((name) => (
        <View key={name} style={styles.icon}>
          <View style={styles.sizes}>
            <IconFont name={name} size={30} color={Variable.black_five} />
            <IconFont name={name} size={14} color={Variable.light_oragge} />
          </View>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

/** The app's own pictures, each fitted into the same box. */
export function Drawings() {
  // `contain` keeps the proportions, and the grey behind shows how much of the box a picture
  // leaves free.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {Object.entries(Images).map(([name, picture]) => (
        <View key={name} style={styles.drawing}>
          <Image source={picture} style={styles.picture} resizeMode="contain" />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', padding: 8 },
  icon: { width: '20%', marginBottom: 14, alignItems: 'center' },
  sizes: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  drawing: { width: '33%', padding: 4, alignItems: 'center' },
  picture: { width: '100%', height: 140, backgroundColor: Variable.pinkish_grey },
  name: { marginTop: 3, fontSize: 9, color: Variable.dark_grey },
});
