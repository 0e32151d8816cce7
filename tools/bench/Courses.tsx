/*
 * Draws 2000 made-up courses, held in memory, as the root component, so that the scrolling of a
 * long list can be measured.
 */
import { registerRootComponent } from 'expo';

import type { CourseEntry } from '@/common/util/courseEntry';
import { Course } from '@/common/widgets/lists/Course';
import { List, type ListRow } from '@/common/widgets/lists/List';
import { loadFonts } from '@/design/loadFonts';

/**
 * Ids count from 1, place from 0: place 4 gives id 5, cover 4, a free course and stats_learned 52.
 */
const courses = Array.from({ length: 2000 }, (_, place): CourseEntry => ({
  id: place + 1,
  course_id: place + 1,
  name: `第${place + 1}课 如何让孩子主动写作业`,
  thumb: `/media/cover/${place % 24}.png`,
  is_free: place % 4 === 0,
  desc: '3-6岁,15分钟',
  stats_learned: place * 13,
}));

/** A list of courses as the screens draw it. */
class Courses extends List<CourseEntry> {
  override getData = () => courses;

  override renderRow({ item }: ListRow<CourseEntry>) {
    return <Course data={item} />;
  }
}

void loadFonts();
registerRootComponent(Courses);
