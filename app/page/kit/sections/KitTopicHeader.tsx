/*
 * Draws a topic's picture, name, introduction and views over a blurred and darkened copy of the
 * same picture, with a bar below whose button calls onChooseAge. It holds no state: the topic and
 * the action both come from the caller.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Button } from '@/common/widgets/parts/Button';
import { Variable } from '@/design/Variable';

import type { KitTopic } from '../records';

/**
 * The topic is required, so the caller has to hold the header back until it has one, as the list
 * in Question does.
 */
type Props = { topicData: KitTopic; onChooseAge: () => void };

/** What a topic is about, and the way to the kits for one's own child. */
export const KitTopicHeader = ({ topicData, onChooseAge }: Props) => (
  <View>
    <View style={styles.block}>
      <Image source={{ uri: topicData.image }} blurRadius={45} style={styles.ground} />
      <View style={styles.veil} />
      <CacheImage source={{ uri: topicData.image }} style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {topicData.name}
        </Text>
        <Text style={styles.about} numberOfLines={2}>
          {topicData.introduction}
        </Text>
        <Text style={styles.about}>{`${topicData.views}次浏览`}</Text>
      </View>
    </View>
    <View style={styles.bar}>
      <Text style={styles.hint}>选择精准的年龄段更利于定位问题哦～</Text>
      <Button small outlined text="选择年龄" onPress={onChooseAge} />
    </View>
  </View>
);

/**
 * The additional 12 is the strip that the bar covers. At a width of 375 the block is 145 + 12 =
 * 157 high.
 */
const HEIGHT = (Variable.wWdith * 435) / 1125 + 12;

/**
 * The bar's top margin of -12 pulls its rounded corners over the picture, and the block's bottom
 * padding of 12 keeps the content above that strip. Blurred ground and veil are absolute and come
 * first in the block, so picture and texts are drawn on top.
 */
const styles = StyleSheet.create({
  block: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingBottom: 12,
    overflow: 'hidden',
  },
  ground: { ...StyleSheet.absoluteFill },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.2)' },
  picture: { width: 80, height: 80, borderRadius: 4, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 14, gap: 6 },
  name: { fontSize: Variable.font18, fontWeight: '600', color: Variable.white },
  about: { fontSize: Variable.font12, lineHeight: 17, color: Variable.white },
  bar: {
    height: 65,
    marginTop: -12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: Variable.background_new,
  },
  hint: { flex: 1, fontSize: Variable.font12, color: Variable.warm_grey },
});
