/*
 * Fills in an OptionSheet for lessons: which ones there are, which is current, what a press does
 * and how a row looks. It keeps no list of its own but asks the player for the lessons and the
 * current id when they are called for.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Format } from '@/common/util/Format';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { lessonLook } from '@/page/course/lessonLook';
import type { CourseScene } from '@/page/course/records';
import { isOnTrial } from '@/page/course/rules';

import type { DetailVideo } from '../DetailVideo';
import { OptionSheet } from '../sheets/OptionSheet';

/** Full screen: the lessons of the course, its main video first. */
export class VideoSceneList extends OptionSheet<CourseScene, DetailVideo> {
  protected override backgroundColor = 'rgba(12,11,11,0.95)';
  protected override options = () => this.props.parent.lessons();
  protected override current = () => this.props.parent.host.sceneID;
  /**
   * In a trial course a press only tells that the full course has to be bought, and the lesson
   * stays as it is.
   */
  protected override onPress = (id: number) => {
    const { parent } = this.props;
    if (isOnTrial(parent.host.data.info)) this.showMsg('完整课程需购买观看');
    else parent.changeScene(id);
  };

  /**
   * The icon takes the colour of the look in any case, the name only for the current lesson; other
   * names stay faint.
   */
  protected override renderName({ name, status, duration }: CourseScene, isCurrent: boolean) {
    const { icon, color } = lessonLook(status, isCurrent);
    return (
      <View style={styles.lesson}>
        <View style={styles.row}>
          <IconFont name={icon} size={16} color={color} />
          <Text numberOfLines={1} style={[styles.name, isCurrent && { color }]}>
            {name}
          </Text>
        </View>
        <Text style={styles.duration}>时长 {Format.formatTime(duration)}</Text>
      </View>
    );
  }
}

/**
 * The duration's left margin of 22 is the icon's 16 plus the row's gap of 6, so it starts right
 * under the name.
 */
const styles = StyleSheet.create({
  lesson: { width: 185 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flex: 1, fontSize: Variable.font14, color: Colour.faint },
  duration: { marginTop: 4, marginLeft: 22, fontSize: Variable.font11, color: '#A1A1A1' },
});
