/*
 * Draws the coloured top of a college page: title, description and picture, then the points of the
 * college. It starts folded, with a few points on one line, and a toggle switches to the full view
 * with the introduction and the learning advice. The picture and both colours are looked up by
 * collegeID, while the texts come from info.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { DevData } from '@/common/util/DevData';
import { TAB_HEADER_HEIGHT } from '@/core/AppConfig';
import { Area } from '@/core/Area';
import { IconFont, type IconName } from '@/design/IconFont';
import { Variable } from '@/design/Variable';

import type { CollegeInfo } from '../records';
import { collegeTitle } from '../rules';

/**
 * The id is passed apart from info and may be missing; it goes to DevData as it is.
 */
type Props = { info: CollegeInfo; collegeID?: number | string };

/**
 * Limits the folded view alone; renderAll shows the whole list.
 */
const FIRST_POINTS = 3;

/** Introduces a college in its colours; in short, until the parent wants to know more. */
export class CollegeDetailHeader extends Area<Props> {
  /**
   * A plain field, not React state: setting it draws nothing by itself. It belongs to the
   * instance, so a newly mounted header is folded again.
   */
  private isOpen = false;

  /**
   * The flag has to change before _refresh, so that the new render picks the other view.
   */
  private toggle = () => {
    this.isOpen = !this.isOpen;
    this._refresh();
  };

  override renderArea() {
    const { info, collegeID } = this.props;
    // The gradient starts at y 1, so colorStart lies at the bottom and colorEnd at the top.
    const { img, colorStart, colorEnd } = DevData.getSingleCollegeInfo(collegeID);
    return (
      <LinearGradient
        colors={[colorStart, colorEnd]}
        start={{ x: 0, y: 1 }}
        end={{ x: 0, y: 0 }}
        style={styles.header}
      >
        <View style={styles.top}>
          <View style={styles.texts}>
            <Text style={styles.title}>{collegeTitle(info)}</Text>
            <Text style={styles.desc} numberOfLines={4}>
              {info.desc}
            </Text>
          </View>
          <Image source={img} style={styles.picture} />
        </View>
        {this.isOpen ? this.renderAll() : this.renderFirst()}
      </LinearGradient>
    );
  }

  /**
   * With five points the first three appear here and the others wait for the toggle. When there
   * are no points the toggle is still drawn, as the introduction and advice may be there to
   * unfold.
   */
  private renderFirst() {
    return (
      <View style={styles.line}>
        <View style={[styles.points, styles.oneLine]}>
          {this.props.info.point?.slice(0, FIRST_POINTS).map(renderPoint)}
        </View>
        {this.renderToggle('展开', 'Down')}
      </View>
    );
  }

  /**
   * Both text lists are checked by length, so an empty one leaves no bare heading behind. The
   * toggle comes last, on a line of its own.
   */
  private renderAll() {
    const { point, describe, proposal } = this.props.info;
    return (
      <>
        <View style={[styles.points, styles.allPoints]}>{point?.map(renderPoint)}</View>
        {describe?.length ? renderTexts('学院介绍', 'Brief', describe) : null}
        {proposal?.length ? renderTexts('学习建议', 'Proposal', proposal) : null}
        <View style={styles.end}>{this.renderToggle('收起', 'Up')}</View>
      </>
    );
  }

  /**
   * Both views use this one button, and the caller picks the word and arrow that suit its state.
   * The hitSlop widens the small target by 10 on each side.
   */
  private renderToggle(text: string, icon: IconName) {
    return (
      <TouchableOpacity
        style={styles.toggle}
        hitSlop={10}
        accessibilityRole="button"
        onPress={this.toggle}
      >
        <Text style={styles.toggleText}>{text}</Text>
        <IconFont name={icon} size={12} color={Variable.white} />
      </TouchableOpacity>
    );
  }
}

/**
 * The text itself is the key, so the points of one college must differ from each other.
 */
const renderPoint = (point: string) => (
  <Text key={point} style={styles.point} numberOfLines={1}>
    {point}
  </Text>
);

/**
 * Paragraphs are keyed by position, so a repeated sentence does no harm.
 */
const renderTexts = (title: string, icon: IconName, texts: string[]) => (
  <View style={styles.block}>
    <View style={styles.heading}>
      <IconFont name={icon} size={16} color={Variable.white} />
      <Text style={styles.headingText}>{title}</Text>
    </View>
    {texts.map((text, index) => (
      <Text key={index} style={styles.paragraph}>
        {text}
      </Text>
    ))}
  </View>
);

/** How far the courses lie over the lower end. */
export const OVERLAP = 52;
const VEIL = 'rgba(255,255,255,0.6)';

/**
 * The bottom padding comes to 52 + 16 = 68: the course list covers the first part, and 16 stay
 * free above its edge. In the folded line flexShrink lets long points narrow and be cut, where
 * they would otherwise push the toggle aside.
 */
const styles = StyleSheet.create({
  header: { paddingTop: TAB_HEADER_HEIGHT + 8, paddingHorizontal: 16, paddingBottom: OVERLAP + 16 },
  top: { flexDirection: 'row' },
  texts: { flex: 1, marginRight: 16 },
  title: { fontSize: Variable.font22, lineHeight: 30, fontWeight: '600', color: Variable.white },
  desc: { marginTop: 6, fontSize: Variable.font13, lineHeight: 19, color: Variable.white },
  picture: { width: 50, height: 50 },
  line: { flexDirection: 'row', alignItems: 'center', marginTop: 16 },
  points: { flexDirection: 'row', gap: 8 },
  oneLine: { flex: 1, marginRight: 12 },
  allPoints: { flexWrap: 'wrap', marginTop: 16 },
  point: {
    flexShrink: 1,
    paddingHorizontal: 8,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 11,
    borderColor: Variable.white,
    fontSize: Variable.font11,
    lineHeight: 20,
    color: Variable.white,
  },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  toggleText: { fontSize: Variable.font13, lineHeight: 20, color: Variable.white },
  end: { alignItems: 'flex-end', marginTop: 12 },
  block: { marginTop: 20 },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingBottom: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: VEIL,
  },
  headingText: { fontSize: Variable.font15, fontWeight: '600', color: Variable.white },
  paragraph: { marginTop: 8, fontSize: Variable.font13, lineHeight: 21, color: Variable.white },
});
