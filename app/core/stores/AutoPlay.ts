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
  static init = () => state.load();

  static get = <Name extends keyof AutoPlayRecord>(name: Name): AutoPlayRecord[Name] =>
    state.value[name];

  static record<Name extends keyof AutoPlayRecord>(name: Name, value: AutoPlayRecord[Name]): void {
    state.patch({ [name]: value });
  }

  static update = (number: number): void => state.patch({ number });
  static update1 = (number1: number): void => state.patch({ number1 });
  static updateStudyPlan = (studyPlayNum: number): void => state.patch({ studyPlayNum });
}
