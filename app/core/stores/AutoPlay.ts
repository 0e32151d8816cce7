import { StoredValue } from './StoredValue';

type AutoPlayRecord = {
  /** The next lesson plays by itself. */
  autoPlay: boolean;
  /** How often the course page and the study plan were opened: their hints show only at first. */
  number: number;
  number1: number;
  /** The month up to which the study plan needs no hint. */
  studyPlayNum: number;
};

const state = new StoredValue<AutoPlayRecord>(
  'AUTOPLAY',
  { autoPlay: true, number: 0, number1: 0, studyPlayNum: 0 },
  { asText: true },
);

export class AutoPlay {
  static init = state.load;
  static get = state.get;
  static record = state.record;

  static update = (count: number): void => state.record('number', count);
  static update1 = (count: number): void => state.record('number1', count);
  static updateStudyPlan = (month: number): void => state.record('studyPlayNum', month);
}
