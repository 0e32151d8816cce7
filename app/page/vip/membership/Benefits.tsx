/*
 * Lists what the chosen membership offers. One test of the parent's tier switches the heading, the
 * rows and the badge colour together, so they can't disagree. The texts are fixed here, and the
 * area has no state: it shows another tier once it is rendered again.
 */
import { StyleSheet, Text, View } from 'react-native';

import { Area } from '@/core/Area';
import { Variable } from '@/design/Variable';

import { Tier } from '../rules';
import type { VipHome } from '../VipHome';

/**
 * The rendering takes the parts by position, so their order matters. `mark` has to be short enough
 * for a circle 44 across.
 */
type Benefit = [mark: string, title: string, text: string];

const COURSE: Benefit[] = [
  ['课', '会员课程免费学', '从亲子沟通到学习习惯，一年内随时听、反复听'],
  ['资', '课程资料下载', '保存课程附带的教具图片，和孩子一起用'],
  ['记', '学习笔记', '写下学习心得，随时翻看'],
];

/**
 * The first row stands for everything in `COURSE`, so those benefits aren't listed again here.
 */
const CAMP: Benefit[] = [
  ['营', '课程会员全部权益', '会员课程、资料和笔记都包含在内'],
  ['划', '全年学习计划', '按孩子的年龄选择主题，每周知道该学什么'],
  ['播', '直播讲座', '每月更新，错过可以看回放'],
  ['问', '每周答疑', '育儿难题直接问老师'],
  ['伴', '陪跑师陪伴', '添加陪跑师微信，学习路上有人同行'],
];

/** What the chosen membership brings. */
export class Benefits extends Area<{ parent: VipHome }> {
  /**
   * A tier that isn't the course one, an undefined one included, gets the camp's list. The title
   * is the React key and must be unique within its list.
   */
  override renderArea() {
    const isCourse = this.props.parent.defaultVipIndex === Tier.course;
    return (
      <View style={styles.area}>
        <Text style={styles.heading} accessibilityRole="header">
          {isCourse ? '课程会员权益' : '陪跑营权益'}
        </Text>
        {(isCourse ? COURSE : CAMP).map(([mark, title, text]) => (
          <View key={title} style={styles.row}>
            <View style={[styles.badge, !isCourse && styles.gold]}>
              <Text style={styles.mark}>{mark}</Text>
            </View>
            <View style={styles.texts}>
              <Text style={styles.title}>{title}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          </View>
        ))}
      </View>
    );
  }
}

/**
 * `gold` comes after `badge` in the style array and so overrides its colour. `flex: 1` on `texts`
 * confines long lines to the width beside the badge, where they wrap.
 */
const styles = StyleSheet.create({
  area: { marginTop: 16, marginHorizontal: 16 },
  heading: { fontSize: Variable.font18, fontWeight: '600', color: Variable.black_five },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12,
    padding: 14,
    borderRadius: 12,
    backgroundColor: '#FFF8F2',
  },
  badge: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F5935F',
  },
  gold: { backgroundColor: '#C98F2B' },
  mark: { fontSize: Variable.font18, fontWeight: '600', color: Variable.white },
  texts: { flex: 1, marginLeft: 12 },
  title: { fontSize: Variable.font16, fontWeight: '600', color: Variable.black_five },
  text: { marginTop: 4, fontSize: Variable.font13, lineHeight: 19, color: Variable.dark_grey },
});
