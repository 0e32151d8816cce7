/*
 * Shows the study material of one day of the plan: loadRemoteData fetches it by the id in the page
 * parameters, and material() passes the reply on to MaterialPage. renderTop puts a card for the
 * linked course or live lecture above it, and a tap on that card leaves for the matching screen.
 * renderText folds long text, with isOpen deciding how much is shown. Voice playback is stopped
 * before a PDF or the linked screen opens.
 */
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { CacheImage } from '@/common/widgets/media/CacheImage';
import { Colour } from '@/design/Colour';
import { IconFont } from '@/design/IconFont';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import { MaterialPage } from './material/MaterialPage';
import type { PlanMaterial } from './records';

const FOLDED = 6;
/**
 * The one target type that leads to a course; openTarget takes every other type for a live
 * lecture.
 */
const COURSE = 1;

/** The material of a day of the study plan. */
export class Analysis extends MaterialPage<PlanMaterial | null> {
  private isOpen = false;

  override loadRemoteData() {
    return { req: this.query<PlanMaterial>('/accompany/analysis', { id: this.param.data.id }) };
  }

  /**
   * Turns a null reply into undefined, as the return value has no null in it.
   */
  protected material() {
    return this.data ?? undefined;
  }

  protected override openPdf(material: PlanMaterial) {
    this.stopVoice();
    super.openPdf(material);
  }

  /**
   * The non-null assertions hold because the card that calls this is drawn just when data has a
   * target.
   */
  private openTarget = () => {
    const { type, id } = this.data!.target!;
    this.stopVoice();
    if (type === COURSE)
      this.naviTo('LearnDetail', { courseID: id, index: '0', fromPage: '全年学习计划' });
    else this.naviTo('LiveDetailHome', { liveID: id });
  };

  /**
   * isOpen is a plain field, not React state, so flipping it changes nothing on screen until
   * _refresh is called.
   */
  private toggle = () => {
    this.isOpen = !this.isOpen;
    this._refresh();
  };

  protected override renderTop() {
    const target = this.data?.target;
    if (!target) return null;
    return (
      <TouchableOpacity
        style={styles.target}
        activeOpacity={0.8}
        accessibilityRole="button"
        onPress={this.openTarget}
      >
        <View>
          <CacheImage source={{ uri: target.thumb }} style={styles.picture} />
          <Image source={Images.icon_videoplay} style={styles.play} />
        </View>
        <View style={styles.texts}>
          <Text style={styles.name} numberOfLines={2}>
            {target.name}
          </Text>
          <Text style={styles.desc} numberOfLines={1}>
            {target.desc}
          </Text>
        </View>
      </TouchableOpacity>
    );
  }

  protected override renderText(text: string) {
    // Folded text is cut after six lines; undefined lifts the limit, and the label and arrow
    // follow the same flag.
    return (
      <>
        <Text style={styles.text} numberOfLines={this.isOpen ? undefined : FOLDED}>
          {text}
        </Text>
        <TouchableOpacity style={styles.toggle} accessibilityRole="button" onPress={this.toggle}>
          <Text style={styles.toggleText}>{this.isOpen ? '点击收起' : '点击展开'}</Text>
          <IconFont name={this.isOpen ? 'Up' : 'Down'} size={16} color={Variable.light_oragge} />
        </TouchableOpacity>
      </>
    );
  }
}

const styles = StyleSheet.create({
  target: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
    backgroundColor: Colour.page,
  },
  picture: { width: 120, height: 73, borderRadius: 6, overflow: 'hidden' },
  play: { position: 'absolute', left: 6, bottom: 6, width: 22, height: 22 },
  texts: { flex: 1, gap: 6 },
  name: { fontSize: Variable.font15, lineHeight: 21, color: Variable.black_five },
  desc: { fontSize: Variable.font12, color: Variable.grey },
  text: { fontSize: Variable.font16, lineHeight: 26, color: Variable.black_five },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingVertical: 10,
  },
  toggleText: { fontSize: Variable.font14, color: Variable.light_oragge },
});
