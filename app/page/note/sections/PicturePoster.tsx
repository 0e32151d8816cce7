/*
 * Lays a note over a picture that fills the whole poster: the date at the top left, a tinted block
 * with the author, text, picture and course in the lower part, and the signature below it. Text
 * and picture may each be missing, and the block shrinks accordingly. It is pinned by its bottom
 * edge, so it grows upwards and leaves the signature alone.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { NoteShareData } from '../records';
import { posterDate } from '../rules';
import { AUTHOR_LINE, Line, PosterSignature, unit } from './posterParts';

/** A note on a large picture of the service. */
export function PicturePoster({ img, note, user, value, course, url }: NoteShareData) {
  // Expects seconds, as create_time holds them.
  const { day, month } = posterDate(note.create_time);
  return (
    <>
      <CacheImage source={{ uri: img }} style={StyleSheet.absoluteFill} />
      <View style={styles.date}>
        <Text style={styles.day}>{day}</Text>
        <Text style={styles.month}>{month}</Text>
      </View>
      <View style={styles.note}>
        <View style={styles.author}>
          <Avatar uri={user.avatar} style={styles.avatar} />
          <View style={styles.who}>
            <Line text={`我的第 ${value.num} 条育儿笔记`} style={styles.number} />
            <Line text={AUTHOR_LINE} style={styles.small} />
          </View>
          <Image source={Images.pic_note_noteicon} style={styles.icon} />
        </View>
        {note.content ? (
          <Text style={styles.content} numberOfLines={3}>
            {note.content}
          </Text>
        ) : (
          <View style={styles.spacer} />
        )}
        {note.thumb ? (
          <CacheImage
            source={{ uri: note.thumb }}
            style={[styles.picture, note.content ? styles.underText : null]}
          />
        ) : null}
        <View style={styles.divider} />
        <Line text={`学习课程：《${course.name}》`} style={styles.small} />
      </View>
      <PosterSignature
        title={`我是${user.nick}`}
        text="我在「VenloraAPP」学习育儿知识"
        qrCode={url}
        color={Variable.white}
        style={styles.signature}
      />
    </>
  );
}

/**
 * Black at a tenth of its strength, so the picture shows through the note and the signature alike.
 */
const VEIL = 'rgba(0,0,0,0.1)';
/**
 * The common left edge of date, note and signature.
 */
const SIDE = 20 * unit;

/**
 * The signature takes the units from 17 to 81 above the bottom, and the note starts at 92, which
 * keeps 11 between them. With three lines of text and a picture the note is about 284 high, so its
 * top is some 101 units below the poster's top, while the date ends at 64. The margin of underText
 * is added only below a text; without one, the spacer of height 1 stands in its place.
 */
const styles = StyleSheet.create({
  date: { position: 'absolute', top: 15 * unit, left: SIDE, alignItems: 'center' },
  day: {
    fontSize: Variable.font30 * unit,
    lineHeight: 36 * unit,
    fontWeight: 'bold',
    color: Variable.white,
  },
  month: { fontSize: Variable.font9 * unit, lineHeight: 13 * unit, color: Variable.white },
  note: {
    position: 'absolute',
    left: SIDE,
    right: SIDE,
    bottom: 92 * unit,
    padding: 12 * unit,
    borderRadius: 10 * unit,
    backgroundColor: VEIL,
  },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 * unit, marginBottom: 8 * unit },
  avatar: {
    width: 32 * unit,
    height: 32 * unit,
    borderWidth: 1,
    borderColor: Variable.white,
    borderRadius: 16 * unit,
  },
  who: { flex: 1 },
  number: {
    fontSize: Variable.font11 * unit,
    lineHeight: 16 * unit,
    fontWeight: 'bold',
    color: Variable.white,
  },
  small: { fontSize: Variable.font8 * unit, lineHeight: 12 * unit, color: Variable.white },
  icon: { width: 28 * unit, height: 28 * unit },
  content: { fontSize: Variable.font10 * unit, lineHeight: 16 * unit, color: Variable.white },
  spacer: { height: 1 },
  picture: {
    width: 136 * unit,
    height: 136 * unit,
    borderWidth: 2,
    borderColor: 'rgba(255,255,255,0.8)',
    borderRadius: 8 * unit,
  },
  underText: { marginTop: 8 * unit },
  divider: {
    height: StyleSheet.hairlineWidth,
    marginVertical: 8 * unit,
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  signature: { left: SIDE, right: SIDE, backgroundColor: VEIL },
});
