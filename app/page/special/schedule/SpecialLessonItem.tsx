/*
 * Turns a lesson into the props of a LessonRow, for lists with and without parts. Both items share
 * rowOf() and differ in the length they show: the text of the service in a flat list, the
 * formatted duration inside a part.
 */
import { Format } from '@/common/util/Format';
import type { CoursePackLesson } from '@/common/util/lessonPlan';
import { LessonRow, type LessonState } from '@/common/widgets/lists/LessonRow';

type Props = {
  lesson: CoursePackLesson;
  /** All lessons are open to who has joined; to others, those that are free. */
  hasJoined: boolean;
  onPress: (lesson: CoursePackLesson) => void;
};

const VIDEO = 1;

/**
 * Here 0 marks a free lesson, whereas on a course record 0 means that no lesson is free. Joining
 * opens a lesson whatever its flag.
 */
export const isOpen = ({ is_trial }: CoursePackLesson, hasJoined: boolean) =>
  hasJoined || is_trial === 0;

/** A lesson in a list without parts. */
export const SpecialLessonItem = (props: Props) => (
  <LessonRow {...rowOf(props, props.lesson.time_desc)} iconPlace="name" isSingle />
);

/** A lesson inside a part. */
export const SpecialPartLessonItem = (props: Props) => (
  <LessonRow {...rowOf(props, Format.formatTime(props.lesson.duration ?? 0))} />
);

/**
 * The lock goes before the icon of the kind. A free video shows a badge to who hasn't joined and
 * none to who has; only videos show their length and learners.
 */
function rowOf({ lesson, hasJoined, onPress }: Props, length?: string) {
  const { type, desc, stats_learned, is_trial } = lesson;
  const isVideo = type === VIDEO;
  const isFree = is_trial === 0 && !hasJoined;
  return {
    name: desc,
    facts: isVideo ? [length, `${stats_learned}人学过`] : undefined,
    state: stateOf(lesson),
    badge: isFree ? (isVideo ? '免费试听' : '免费读') : undefined,
    icon: !isOpen(lesson, hasJoined) ? 'Lock' : isVideo ? 'NewVideo' : 'HomeWork',
    onPress: () => onPress(lesson),
  } as const;
}

function stateOf({ start_learn, done }: CoursePackLesson): LessonState {
  // Done outweighs begun, as a finished lesson may carry both flags.
  if (done) return 'learned';
  return start_learn ? 'begun' : 'new';
}
