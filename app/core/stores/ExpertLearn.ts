import { StoredValue } from './StoredValue';

const KEY = 'EXPERT_LEARNinstructor';
const confirmed = new StoredValue(KEY, 0);

/** The instructor centre asks until the user confirms having learned the course. */
export class ExpertLearn {
  static async init(): Promise<number> {
    await confirmed.load();
    return confirmed.value;
  }

  static getKey = (): string => KEY;
  /** Whether it still has to ask. */
  static getState = (): boolean => !confirmed.value;
  static updateState = (): void => confirmed.set(1);
}
