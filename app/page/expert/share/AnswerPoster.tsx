/*
 * Lays the sharer, the question and a code to scan over a picture, all inside one PosterView. The
 * places are fractions of the poster's size, which itself follows the window's width, so they stay
 * on the same spots of the picture. Font sizes and the avatar don't follow that scale.
 */
import type { Ref } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { PosterView } from '@/common/share/PosterView';
import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { ExpertShareInfo } from '../records';

/**
 * `ref` is handed on to PosterView, so the caller holds the poster view itself. In `data` an empty
 * summary gives way to the first tag; without tags the question's box stays empty.
 */
type Props = { data: ExpertShareInfo; ref: Ref<PosterView> };

/** Invites to hear what an expert has answered. */
export const AnswerPoster = ({ data, ref }: Props) => (
  <PosterView ref={ref} quality={0.9} style={styles.poster}>
    <Image source={Images.pic_expert_poster} style={styles.frame} />
    <View style={styles.sharer}>
      <Avatar uri={data.user.avatar} style={styles.avatar} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {data.user.name}
        </Text>
        <Text style={styles.invitation}>邀请你一起听知名专家解读育儿难题</Text>
      </View>
    </View>
    <View style={styles.question}>
      <Text style={styles.summary} numberOfLines={2}>
        {data.qus_summary || data.qus_tags?.[0]}
      </Text>
    </View>
    <CacheImage source={{ uri: data.wechat_qr_code }} hideBackground style={styles.qrCode} />
  </PosterView>
);

// The places of the picture that are left free for the texts.
const WIDTH = 0.63 * Variable.wWdith;
/**
 * A window 400 wide gives a WIDTH of 252 and a HEIGHT of about 450.
 */
const HEIGHT = (WIDTH * 714) / 400;
/**
 * The block's height is set first, about 133 in that example, and its width is derived from it.
 */
const BLOCK_HEIGHT = 0.295 * HEIGHT;
/**
 * About 216 in the same example, so the sharer's block is centred with about 18 free on either
 * side.
 */
const BLOCK = (BLOCK_HEIGHT * 202) / 124;

/**
 * The question and the code are siblings of the sharer's block, so their offsets count from the
 * poster's edges even where BLOCK is the measure. The question's 32 hold two lines of 12. The code
 * takes both sides from HEIGHT and so stays square, about 49 in the example above.
 */
const styles = StyleSheet.create({
  poster: { width: WIDTH, height: HEIGHT, overflow: 'hidden', backgroundColor: Variable.white },
  frame: { width: WIDTH, height: HEIGHT },
  sharer: {
    position: 'absolute',
    top: (HEIGHT * 20) / 356,
    left: (WIDTH - BLOCK) / 2,
    width: BLOCK,
    height: BLOCK_HEIGHT,
    flexDirection: 'row',
  },
  avatar: { width: 22, height: 22, borderRadius: 11, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 6 },
  name: { fontSize: Variable.font10, lineHeight: 13, color: Variable.white },
  invitation: { fontSize: Variable.font7, lineHeight: 10, color: Variable.white },
  question: {
    position: 'absolute',
    top: (HEIGHT * 106) / 356,
    left: (BLOCK * 62) / 200,
    width: (BLOCK * 117) / 175,
    height: 32,
    justifyContent: 'center',
  },
  summary: { fontSize: Variable.font8, lineHeight: 12, color: Variable.greyish_brown },
  qrCode: {
    position: 'absolute',
    right: (BLOCK * 38) / 200,
    bottom: (HEIGHT * 13) / 356,
    width: (HEIGHT * 39) / 356,
    height: (HEIGHT * 39) / 356,
    borderRadius: 4,
    overflow: 'hidden',
  },
});
