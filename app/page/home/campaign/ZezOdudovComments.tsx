/*
 * Lists parents' comments, at first only those that firstComments() selects, and the full list
 * after a tap on the button. The switch goes one way: the button disappears with the tap, and
 * nothing here folds the list again.
 */
import { Image, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/common/widgets/parts/Button';
import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { RequiredCourseGift } from '../records';
import { firstComments } from './rules';

/**
 * Taken from the gift record, so a change to the service's comments shows up here when types are
 * checked.
 */
type Comment = RequiredCourseGift['comments'][number];

/**
 * Pictures are given out by place in the list, so their order here decides who gets which.
 */
const AVATARS = [
  Images.pic_obl_tzxl1,
  Images.pic_obl_tzxl2,
  Images.pic_obl_tzxl3,
  Images.pic_obl_tzxl4,
  Images.pic_obl_tzxl5,
  Images.pic_obl_tzxl6,
  Images.pic_obl_tzxl7,
  Images.pic_obl_tzxl8,
  Images.pic_obl_tzxl9,
  Images.pic_obl_tzxl10,
  Images.pic_obl_tzxl11,
  Images.pic_obl_tzxl12,
  Images.pic_obl_tzxl13,
  Images.pic_obl_tzxl14,
  Images.pic_obl_tzxl15,
  Images.pic_obl_tzxl16,
  Images.pic_obl_tzxl17,
  Images.pic_obl_tzxl18,
];

/** What other parents say about the courses. */
export class ZezOdudovComments extends Area<{ comments?: Comment[] }> {
  private isShowMore = true;

  private onShowMore = () => {
    // The flag is no prop, so the area has to be redrawn by hand for the longer list to appear.
    this.isShowMore = false;
    this._refresh();
  };

  override renderArea() {
    const { comments } = this.props;
    // Missing and empty comments both leave out the whole block, so no heading stands over
    // nothing.
    if (!comments?.length) return null;
    const shown = this.isShowMore ? firstComments(comments) : comments;
    return (
      <View style={styles.block}>
        <Text style={styles.heading}>父母热评</Text>
        {shown.map((comment, place) => this.renderItem(comment, place))}
        {this.isShowMore && (
          <Button small outlined text="加载更多" style={styles.more} onPress={this.onShowMore} />
        )}
      </View>
    );
  }

  /**
   * There are 18 pictures for places 0 to 17; the 19th comment, at place 18, and those after it
   * get the first one. The place is also the key, so both picture and key follow the position and
   * not the author.
   */
  private renderItem({ name, content }: Comment, place: number) {
    return (
      <View key={place} style={styles.comment}>
        <Image source={AVATARS[place] ?? AVATARS[0]} style={styles.avatar} />
        <View style={styles.texts}>
          <Text style={styles.name}>{name}</Text>
          <Text style={styles.content}>{content}</Text>
        </View>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  block: {
    marginTop: 24,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Variable.white,
  },
  heading: {
    textAlign: 'center',
    fontSize: Variable.font18,
    fontWeight: '600',
    color: Variable.black_five,
  },
  comment: { flexDirection: 'row', marginTop: 16 },
  avatar: { width: 24, height: 24, borderRadius: 12 },
  texts: { flex: 1, marginLeft: 8 },
  name: { fontSize: Variable.font13, lineHeight: 24, color: Variable.warm_grey },
  content: { fontSize: Variable.font14, lineHeight: 21, color: Variable.black_five },
  more: { alignSelf: 'center', marginTop: 16 },
});
