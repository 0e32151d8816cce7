import type { Target } from '@/core/types';

/** The department of the professional trainings, whose trainees have centres of their own. */
const TRAINING_DEPARTMENT = 2;

export type TrainingCentre = 'Instructor' | 'CounselorHome' | 'TrainerHome';
const CENTRES = new Map<unknown, TrainingCentre>([
  [1, 'Instructor'],
  [2, 'CounselorHome'],
  [3, 'TrainerHome'],
]);

/** The centre of who is trained as 1 instructor, 2 counsellor or 3 trainer; none for any other role. */
export const trainingCentreOf = (role: unknown) => CENTRES.get(role);

type Enrolment = {
  id: number | string;
  department_id?: number;
  /** The user's role in the professional trainings. */
  occupation_status?: number;
};

/** Where a special course leads: to its page, or to the training centre of a trainee who has joined it. */
export function specialCourseTarget(
  { id, department_id, occupation_status }: Enrolment,
  { hasJoined, fromPage }: { hasJoined: boolean; fromPage: string },
): Target {
  const isTraining = hasJoined && department_id === TRAINING_DEPARTMENT;
  const centre = isTraining && trainingCentreOf(occupation_status);
  return centre ? [centre] : ['SpecialDetail', { id, fromPage }];
}
