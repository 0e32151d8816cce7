/*
 * Draws the written parts of a course's introduction as titled, tinted boxes. The two exported
 * components choose the titles, the tints and which boxes appear; Block draws the heading and the
 * box, and BriefContent lays the HTML out at the width that the box leaves free. That width and
 * the box's own style are built from the same two constants, so text and box stay in step.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';

import { NumberedPoint } from '@/common/widgets/parts/NumberedPoint';
import { Variable } from '@/design/Variable';
import { HtmlView } from '@/platform/HtmlView';
import { Images } from '@/res/images';

const PALE_ORANGE = '#FEF9F4';
const PALE_BLUE = '#EDF3FE';

type BlockProps = { title: string; color?: string; children: ReactNode };

/** A titled text in a tinted box. */
const Block = ({ title, color = PALE_ORANGE, children }: BlockProps) => (
  <>
    <View style={styles.title}>
      <Image source={Images.pic_lesson_header} style={styles.icon} />
      <Text style={styles.titleText}>{title}</Text>
    </View>
    <View style={[styles.box, { backgroundColor: color }]}>{children}</View>
  </>
);

/** A text that looks like its surroundings, whatever its author wrote it with. Its links lead nowhere. */
const BriefContent = ({ data }: { data: string }) => (
  <HtmlView
    html={data}
    width={Variable.wWdith - 2 * (MARGIN + PADDING)}
    textStyle={{ fontSize: Variable.font14, lineHeight: 24, color: Variable.black_five }}
    tagStyles={{ div: { marginTop: 10 }, p: { marginTop: 0, marginBottom: 0 } }}
    inlineStyles={false}
  />
);

/** What came before. */
export const CourseSummary = ({ data }: { data: string }) => (
  <Block title="前情提要">
    <BriefContent data={data} />
  </Block>
);

/** What the course is about and, point by point, what it teaches. */
export const CourseDesc = ({ detail, points }: { detail: string; points?: string[] }) => (
  <>
    {detail ? (
      <Block title="课程介绍" color={PALE_BLUE}>
        <BriefContent data={detail} />
      </Block>
    ) : null}
    {points?.length ? <Block title="课程要点">{points.map(renderPoint)}</Block> : null}
  </>
);

/**
 * The index starts at 0, so the first point is numbered 1 and has no line above it. From the
 * second on, each point brings its own hairline on top, which leaves none below the last.
 */
const renderPoint = (point: string, index: number) => (
  <NumberedPoint
    key={point}
    number={index + 1}
    text={point}
    style={[styles.point, index > 0 && styles.ruled]}
  />
);

/**
 * BriefContent takes both off on either side: a window 375 wide leaves 375 - 2 * (16 + 16) = 311
 * for the text. They are read only at rendering, when the module has long been loaded, so they may
 * stand below the components.
 */
const MARGIN = 16;
const PADDING = 16;

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', marginTop: 16, marginHorizontal: MARGIN },
  icon: { width: 24, height: 24 },
  titleText: {
    marginLeft: 4,
    fontSize: Variable.font17,
    fontWeight: '600',
    color: Variable.black_five,
  },
  box: {
    marginTop: 12,
    marginHorizontal: MARGIN,
    paddingHorizontal: PADDING,
    paddingVertical: 12,
    borderRadius: 12,
  },
  point: { paddingVertical: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Variable.light_grey },
});
