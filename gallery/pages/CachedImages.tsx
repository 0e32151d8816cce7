/*
 * Draws `CacheImage` with a served picture, a bundled one and missing ones, so that scaling and
 * fallback can be compared shape by shape. The shapes come from the width, height and radius in
 * the styles.
 */
import { ScrollView, StyleSheet, Text } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Images } from '@/res/images';

/**
 * A path without a host, which the browser resolves against the origin that serves the gallery.
 */
const picture = { uri: '/media/cover/3.png' };
/**
 * Stands for a picture that can't be fetched and is drawn in four shapes. The empty uri further
 * down is a case of its own, with no address to ask.
 */
const missing = { uri: '/media/none.png' };

/** Network, local and missing pictures in their shapes. */
export default function CachedImages() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <CacheImage source={picture} style={styles.wide} />
      <CacheImage source={picture} style={styles.wide} resizeMode="contain" hideBackground />
      <CacheImage source={picture} style={styles.wide} resizeMode="stretch" />
      <CacheImage source={picture} style={styles.wide}>
        <Text style={styles.text}>文字在图片上</Text>
      </CacheImage>
      <CacheImage source={picture} style={styles.round} />
      <CacheImage source={Images.default_avatar} style={styles.round} />
      <CacheImage source={missing} style={styles.round} />
      <CacheImage source={missing} style={styles.wide} />
      <CacheImage source={{ uri: '' }} style={styles.wide} />
      <CacheImage source={missing} style={styles.high} />
      <CacheImage source={missing} style={styles.banner} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 },
  wide: { width: 160, height: 98, borderRadius: 8 },
  round: { width: 64, height: 64, borderRadius: 32 },
  high: { width: 120, height: 200, borderRadius: 8 },
  banner: { width: '100%', height: 150, borderRadius: 8 },
  text: { margin: 8, color: '#fff', fontWeight: 'bold' },
});
