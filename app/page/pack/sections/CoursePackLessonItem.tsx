/*
 * Turns a lesson into a `LessonRow`, in one form for flat lists and another for parts. Both spread
 * the common props from `rowOf` and then add a name and, where there are any, facts; a lesson that
 * isn't a video is shown as homework.
 */
import { Format } from '@/common/util/Format';
import type { CoursePackLesson } from '@/common/util/lessonPlan';
import { LessonRow } from '@/common/widgets/lists/LessonRow';

import type { CoursePackDetail } from '../records';
import { lessonState } from '../rules';

type Props = {
  data: CoursePackLesson;
  allData: CoursePackDetail;
  onPress: (lesson: CoursePackLesson) => void;
};

const VIDEO = 1;

/** A lesson in a list without parts. */
export function CoursePackLessonItem(props: Props) {
  const { type, desc, time_desc, stats_learned } = props.data;
  const facts = type === VIDEO ? [time_desc, `${stats_learned}人学过`] : ['作业题'];
  return <LessonRow {...rowOf(props)} name={desc} facts={facts} iconPlace="start" isSingle />;
}

/** A lesson inside a part. */
export function CoursePackPartLessonItem(props: Props) {
  const { type, desc, duration = 0, stats_learned } = props.data;
  if (type !== VIDEO) return <LessonRow {...rowOf(props)} name={`【作业】 ${desc}`} />;
  const facts = [Format.formatTime(duration), `${stats_learned}人学过`];
  return <LessonRow {...rowOf(props)} name={desc} facts={facts} />;
}

/**
 * `is_trial` reads the other way round: 0 earns the badge, while a missing value earns none.
 */
const rowOf = ({ data, allData, onPress }: Props) =>
  ({
    nameLines: 2,
    state: lessonState(data, allData),
    badge: data.is_trial === 0 ? '试听' : undefined,
    icon: data.type === VIDEO ? 'NewVideo' : 'HomeWork',
    // Binds the lesson, so the row can call back without knowing it.
    onPress: () => onPress(data),
  }) as const;
