/*
 * Two placeholders, each a picture of 160 by 160 above a line of text, centred across the room
 * they fill. The first lets its owner choose text, background and top padding. The second has a
 * fixed look and takes only its text, and both draw from the same base styles.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

/** In place of a list without rows. */
export class Empty extends Area<{
  desc?: string;
  backgroundColor?: string;
  /** The room above the picture. */
  topNum?: number;
}> {
  override renderArea() {
    // Defaults also replace empty values: an empty `desc` shows the standard text, and a `topNum`
    // of 0 gives a padding of 50.
    const { desc, backgroundColor, topNum } = this.props;
    return (
      <View
        style={[
          styles.page,
          { backgroundColor: backgroundColor || Variable.white, paddingTop: topNum || 50 },
        ]}
      >
        <Image source={Images.pic_default_noresult} style={styles.picture} />
        <Text style={styles.text}>{desc || '暂无回答'}</Text>
      </View>
    );
  }
}

/** In place of messages, on the grey of their screens. */
export class MsgEmpty extends Area<{ text: string }> {
  override renderArea() {
    return (
      <View style={[styles.page, styles.messages]}>
        <Image source={Images.pic_studyrecord_noresults} style={styles.picture} />
        <Text style={[styles.text, styles.faint]}>{this.props.text}</Text>
      </View>
    );
  }
}

/**
 * The message variant lays `messages` and `faint` over `page` and `text`, so a change to those two
 * reaches both placeholders.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center' },
  messages: { paddingTop: 76, backgroundColor: Variable.background_normal },
  picture: { width: 160, height: 160 },
  text: { fontSize: Variable.font14, lineHeight: 20, color: Variable.basalt_grey },
  faint: { color: '#C9C9C9' },
});
