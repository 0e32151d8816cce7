/*
 * Lays a note out as a poster on a paper background: author and date at the top, a white card with
 * the quoted text, the picture and the course in the middle, and the signature with the code at
 * the foot. Text and picture are both optional, and each changes how much room the other gets
 * inside a frame of fixed size. All places are absolute and measured in the shared unit, so the
 * poster keeps its proportions on each phone and can be captured as one image.
 */
import { Image, ImageBackground, StyleSheet, Text, View } from 'react-native';

import { Avatar } from '@/common/widgets/media/Avatar';
import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { NoteShareData } from '../records';
import { posterDate } from '../rules';
import { AUTHOR_LINE, Line, POSTER, PosterSignature, unit } from './posterParts';

/** A note quoted on paper, with the course that it is about. */
export function PaperPoster({ note, user, value, course, url }: NoteShareData) {
  // A note written on 5 September 2026 gives "5" and "Sept.2026", set as two lines of different
  // size.
  const { day, month } = posterDate(note.create_time);
  // An empty or absent age group or category is dropped here, as it would otherwise be drawn as an
  // empty bordered tag.
  const tags = [course.age_group, course.ccate].filter(Boolean);
  return (
    <>
      <Image source={Images.pic_note_post00} style={styles.ground} />
      <View style={styles.header}>
        <Avatar uri={user.avatar} style={styles.avatar} />
        <View style={styles.who}>
          <Line text={user.nick} style={styles.nick} />
          <Line text={AUTHOR_LINE} style={styles.slogan} />
        </View>
        <View style={styles.date}>
          <Text style={styles.day}>{day}</Text>
          <Text style={styles.month}>{month}</Text>
        </View>
      </View>
      <View style={styles.card}>
        <Text style={styles.number}>
          我的第<Text style={styles.ordinal}> {value.num} </Text>条育儿笔记
        </Text>
        <ImageBackground source={Images.pic_note_postgreg} style={styles.frame}>
          {note.content ? (
            <Text style={styles.content} numberOfLines={note.thumb ? 3 : 8}>
              {note.content}
            </Text>
          ) : null}
          {note.thumb ? (
            <CacheImage
              source={{ uri: note.thumb }}
              style={note.content ? styles.smallPicture : styles.picture}
            />
          ) : null}
        </ImageBackground>
        <View style={styles.about}>
          <View style={styles.bar} />
          <Text style={styles.label}>学习课程</Text>
        </View>
        <View style={styles.course}>
          <CacheImage source={{ uri: course.thumb }} style={styles.cover} />
          <View style={styles.who}>
            <Line text={course.name} style={styles.name} />
            <View style={styles.tags}>
              {tags.map((tag) => (
                <Text key={tag} style={styles.tag}>
                  {tag}
                </Text>
              ))}
            </View>
          </View>
        </View>
      </View>
      <PosterSignature
        title="我在VenloraAPP"
        text="学习育儿知识，与孩子一起成长"
        qrCode={url}
        color="#393939"
        style={styles.signature}
      />
    </>
  );
}

const INK = '#2b2b2b';
/**
 * Shared by the card and the signature, so that their edges line up.
 */
const SIDE = 13 * unit;
const PADDING = 12 * unit;
/**
 * The room inside the card. The poster is 268 units wide, and 13 + 12 units go on either side,
 * which leaves 218. The frame needs this as a number because its height is calculated from it.
 */
const FRAME = POSTER.width - 2 * (SIDE + PADDING);

/**
 * The frame is about 181 units high, and its content has to fit: a picture of 88, a gap of 8 and
 * three lines of 18 make 150, while eight lines without a picture make 144. A picture alone is 170
 * wide and about 138 high. The card has no set height: its rows add up to about 293 units, so from
 * its top at 80 it ends near 373, above the signature, which begins near 396. Raising the frame, a
 * line height or a line limit uses up that gap of some 22 units.
 */
const styles = StyleSheet.create({
  ground: { position: 'absolute', ...POSTER },
  header: {
    position: 'absolute',
    top: 26 * unit,
    left: 16 * unit,
    right: 16 * unit,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8 * unit,
  },
  avatar: {
    width: 32 * unit,
    height: 32 * unit,
    borderWidth: 1,
    borderColor: Variable.white,
    borderRadius: 16 * unit,
  },
  who: { flex: 1 },
  nick: {
    fontSize: Variable.font11 * unit,
    lineHeight: 16 * unit,
    fontWeight: 'bold',
    color: INK,
  },
  slogan: { fontSize: Variable.font8 * unit, lineHeight: 12 * unit, color: INK },
  date: { alignItems: 'flex-end' },
  day: { fontSize: Variable.font12 * unit, lineHeight: 16 * unit, fontWeight: 'bold', color: INK },
  month: { fontSize: Variable.font7 * unit, lineHeight: 11 * unit, color: INK },
  card: {
    position: 'absolute',
    top: 80 * unit,
    left: SIDE,
    right: SIDE,
    padding: PADDING,
    borderRadius: 8 * unit,
    backgroundColor: Variable.white,
  },
  number: {
    fontSize: Variable.font12 * unit,
    lineHeight: 17 * unit,
    fontWeight: 'bold',
    color: Variable.black_two,
  },
  ordinal: { color: Variable.light_oragge },
  frame: {
    width: FRAME,
    height: (FRAME * 364) / 438,
    marginVertical: 8 * unit,
    paddingHorizontal: 16 * unit,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8 * unit,
  },
  content: {
    fontSize: Variable.font11 * unit,
    lineHeight: 18 * unit,
    textAlign: 'center',
    color: 'rgba(0,0,0,0.75)',
  },
  picture: {
    width: FRAME - 48 * unit,
    height: ((FRAME - 48 * unit) * 158) / 195,
    borderRadius: 4 * unit,
  },
  smallPicture: { width: 109 * unit, height: 88 * unit, borderRadius: 4 * unit },
  about: { flexDirection: 'row', alignItems: 'center', gap: 4 * unit },
  bar: {
    width: 2 * unit,
    height: 9 * unit,
    borderRadius: unit,
    backgroundColor: Variable.light_oragge,
  },
  label: { fontSize: Variable.font9 * unit, lineHeight: 13 * unit, color: INK },
  course: { flexDirection: 'row', alignItems: 'center', gap: 8 * unit, marginTop: 6 * unit },
  cover: { width: 59 * unit, height: 36 * unit, borderRadius: 3 * unit },
  name: {
    fontSize: Variable.font10 * unit,
    lineHeight: 15 * unit,
    fontWeight: 'bold',
    color: INK,
  },
  tags: { flexDirection: 'row', gap: 4 * unit, marginTop: 3 * unit },
  tag: {
    paddingHorizontal: 5 * unit,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Variable.light_oragge,
    borderRadius: 7 * unit,
    fontSize: Variable.font7 * unit,
    lineHeight: 12 * unit,
    color: Variable.light_oragge,
  },
  signature: { left: SIDE, right: SIDE, backgroundColor: 'rgb(247,219,128)' },
});
