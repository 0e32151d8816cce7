/*
 * Loads the lesson plan of one training and lists its entries below a banner, a title and the
 * programme. Subclasses supply the path and these three as fields, and each entry is drawn by
 * LessonPlanItem. Unlike SubjectDetailNew, the introduction comes from the app and not from the
 * reply.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Empty } from '@/common/widgets/parts/Empty';
import { Page } from '@/core/Page';
import type { Params } from '@/core/types';
import { Variable } from '@/design/Variable';
import { Images } from '@/res/images';

import type { LessonPlanReply } from './records';
import { LessonPlanItem } from './sections/LessonPlanItem';

/**
 * The same wording for every training that extends this class; each item receives it, whatever its
 * type.
 */
const TEST = { text: '已学完全部线上课程，去测试', button: '前去测试' };

/** The online lessons of one training, under what its programme is about. */
export abstract class TraineePlan extends Page<Params, LessonPlanReply> {
  protected abstract readonly path: string;
  protected abstract readonly banner: keyof typeof Images;
  protected abstract readonly title: string;
  protected abstract readonly programme: string;

  override loadRemoteData() {
    return { req: this.query<LessonPlanReply>(this.path) };
  }

  override renderPage() {
    this.statusBarBlackWhite();
    // No reply, no list and an empty list all end in the same notice, which also takes the place
    // of the programme. Past this check the list has at least one entry.
    const list = this.data?.list;
    if (!list?.length) return <Empty desc="课程正在准备中" />;
    return (
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.programme}>
          <Image source={Images[this.banner]} style={styles.banner} />
          <Text style={styles.title}>{this.title}</Text>
          <Text style={styles.text}>{this.programme}</Text>
        </View>
        {list.map((entry) => (
          <LessonPlanItem key={entry.id} parent={this} data={entry} test={TEST} />
        ))}
      </ScrollView>
    );
  }
}

/**
 * The 32 matches the padding of 16 on either side of the programme, so the banner fills it
 * exactly: 343 by 120 on a width of 375.
 */
const WIDTH = Variable.wWdith - 32;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Variable.white },
  content: { paddingBottom: 30 },
  programme: {
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: 20,
    borderBottomWidth: 10,
    borderColor: Variable.background_new,
  },
  banner: { width: WIDTH, height: (WIDTH * 120) / 343, borderRadius: 10 },
  title: {
    marginTop: 16,
    fontSize: Variable.font18,
    lineHeight: 26,
    fontWeight: '600',
    color: Variable.black_three,
  },
  text: {
    marginTop: 8,
    fontSize: Variable.font13,
    lineHeight: 21,
    color: Variable.dark_grey,
  },
});
