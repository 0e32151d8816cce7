import { Stored } from './stored';

/** A text under one key, as several features keep one. */
const textStore = (key: string, initial: string, perUser = true) => {
  const stored = new Stored(key, initial, { perUser });
  return {
    init: () => stored.init(),
    get: (): string => stored.value,
    update: (text: string) => stored.save(text),
  };
};

/** "show" once the instructor, trainer or counsellor introduction was seen. */
export const InstructorDate = textStore('Instructor_DATE', '');
export const TrainerData = textStore('Trainer_DATE', '');
export const CounselorDate = textStore('Counselor_DATE', '');
export const Activity = textStore('Activity', '', false);
export const BlueSpirit = textStore('blueSpirit', 'show');
/** The search terms, joined by ",". */
export const SearchHistory = textStore('SEARCH', '');

const notifyMsg = new Stored('NotifyMsg', { version: '' });
export const NotifyMsg = {
  init: () => notifyMsg.init(),
  get: () => notifyMsg.value,
  update: (version: string) => notifyMsg.save({ version }),
};
