import { StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/CacheImage';
import { Images } from '@/res/images';

const picture = { uri: '/media/cover/3.png' };

/** Network, local and missing pictures in their shapes. */
export default function CachedImages() {
  return (
    <View style={styles.page}>
      <CacheImage source={picture} style={styles.wide} />
      <CacheImage source={picture} style={styles.wide} resizeMode="contain" hideBackground />
      <CacheImage source={picture} style={styles.wide} resizeMode="stretch" />
      <CacheImage source={picture} style={styles.round} />
      <CacheImage source={picture} style={styles.wide}>
        <Text style={styles.text}>文字在图片上</Text>
      </CacheImage>
      <CacheImage source={Images.default_avatar} style={styles.round} />
      <CacheImage source={{ uri: '/media/none.png' }} style={styles.wide} />
      <CacheImage source={{ uri: '' }} style={styles.wide} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, padding: 16 },
  wide: { width: 160, height: 70, borderRadius: 8, backgroundColor: '#eee' },
  round: { width: 64, height: 64, borderRadius: 32 },
  text: { margin: 8, color: '#fff', fontWeight: 'bold' },
});
