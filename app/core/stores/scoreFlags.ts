import { userValue } from './userValue';

/** Whether the user has asked for the exam score, which a training centre then always shows. */
function scoreFlag(prefix: string) {
  const revealed = userValue(prefix, '');
  return {
    init: revealed.load,
    get: (): boolean => revealed.value === 'show',
    update: (): void => revealed.set('show'),
  };
}

export const InstructorDate = scoreFlag('Instructor_DATE');
export const TrainerData = scoreFlag('Trainer_DATE');
export const CounselorDate = scoreFlag('Counselor_DATE');
