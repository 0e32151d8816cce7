/*
 * Gives LiveItem another look for the college page: a large picture that opens the lecture, with
 * the line from renderLine below it. What that line holds and does stays with LiveItem, so a
 * change there shows here too.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Colour } from '@/design/Colour';
import { Variable } from '@/design/Variable';
import { LiveItem } from '@/page/live/LiveItem';

/** A lecture on the page of a college, as a card. */
export class CollegeLiveItem extends LiveItem {
  /**
   * Replaces the way to the lecture that LiveItem would take, passing the id alone.
   */
  protected override onNaviDetail = () => this.naviTo('LiveDetail', { liveID: this.props.data.id });

  /** The events of this page tell nothing of reservations. */
  protected override source = undefined;

  override renderArea() {
    const { data: lecture } = this.props;
    return (
      <View style={styles.card}>
        <TouchableOpacity
          activeOpacity={0.8}
          accessibilityRole="button"
          accessibilityLabel={lecture.name}
          onPress={this.onNaviDetail}
        >
          <CacheImage source={{ uri: lecture.img }} style={styles.picture} />
          {lecture.sell_mode === 1 && <Text style={styles.tag}>会员专场</Text>}
        </TouchableOpacity>
        <View style={styles.line}>{this.renderLine()}</View>
      </View>
    );
  }
}

/**
 * The 32 are the paddings of 16 on both sides of the list around it. On a screen 375 wide the
 * picture is 343 wide and 161 high.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 12, borderRadius: 12, backgroundColor: Variable.white },
  picture: { height: ((Variable.wWdith - 32) * 161) / 343, borderRadius: 12 },
  tag: {
    position: 'absolute',
    left: 0,
    top: 0,
    paddingHorizontal: 10,
    borderTopLeftRadius: 12,
    borderBottomRightRadius: 11,
    fontSize: Variable.font11,
    lineHeight: 22,
    color: Variable.sepia,
    backgroundColor: Colour.gold,
  },
  line: { padding: 12 },
});
