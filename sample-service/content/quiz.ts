import { COURSES, type CoursePlan } from './courses';

/** A question of a test: the right options by place. */
export type QuizPlan = { name: string; options: string[]; right: number[] };

/** The same question with its last options first, as many as told. */
function turned({ name, options, right }: QuizPlan, by: number): QuizPlan {
  const { length } = options;
  const first = length - (by % length);
  return {
    name,
    options: [...options.slice(first), ...options.slice(0, first)],
    right: right.map((place) => (place + by) % length).sort(),
  };
}

/** What is asked after a course: what it has said. The wrong options come from courses about other things. */
export function questionsAbout({ id, name, category, about, points }: CoursePlan): QuizPlan[] {
  const others = COURSES.filter((course) => course.category !== category);
  const [one, other] = [others[id % others.length]!, others[(id + 11) % others.length]!];
  const questions = [
    {
      name: `《${name}》讲的是什么？`,
      options: [one.about, about, other.about],
      right: [1],
    },
    {
      name: `《${name}》里说到了哪两点？`,
      options: [one.points[0]!, points[0]!, other.points[0]!, points[1]!],
      right: [1, 3],
    },
    {
      name: `下面哪一句，也是《${name}》里说的？`,
      options: [one.points[2]!, other.points[2]!, points[2]!],
      right: [2],
    },
  ];
  return questions.map((question) => turned(question, id));
}
