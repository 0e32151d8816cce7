import { Storage } from '@/platform/storage';

import { StoredValue } from './StoredValue';
import { UniqueCode } from './UniqueCode';

type Id = string | number;

const definition = new StoredValue('VIDEO_DEFI', 'SD');

const stored = (key: string) => Storage.get(key).catch(() => null);
const store = (key: string, value: unknown) =>
  void Storage.saveOrUpdate(key, value).catch(() => undefined);

/** How far each video was watched, and how the user likes to watch. */
export class VideoProcess {
  static readonly rates = [
    { id: '0.75X', value: 0.75 },
    { id: '1X', value: 1 },
    { id: '1.25X', value: 1.25 },
    { id: '1.5X', value: 1.5 },
    { id: '2.0X', value: 2 },
  ];

  private static rate = '1X';
  /** iPhones: the player fills the screen without being in the system's full-screen mode. */
  static fakeFullScreen = false;

  static init = definition.load;

  /** Seconds; 0 for a video that was never played. */
  static async getProcess(key: Id, scene: Id): Promise<number> {
    const seconds = await stored(this.getProcessKey(key, scene));
    return typeof seconds === 'number' ? seconds : 0;
  }

  static updateProcess(key: Id, scene: Id, seconds: number): void {
    store(this.getProcessKey(key, scene), seconds);
  }

  static getProcessKey = (key: Id, scene: Id): string => `COURSE_VIDEO_PROCESS_${key}_${scene}`;

  static async getFinish(key: Id, scene: Id): Promise<boolean> {
    return (await stored(this.getFinishKey(key, scene) + UniqueCode.uniqueCode)) === true;
  }

  static updateFinish(key: Id, scene: Id, isFinished: boolean): void {
    store(this.getFinishKey(key, scene) + UniqueCode.uniqueCode, isFinished);
  }

  /** Whether a video was watched to its end is kept for each user. */
  static getFinishKey = (key: Id, scene: Id): string => `${this.getProcessKey(key, scene)}_finish`;

  static getDefi = (): string => definition.value;
  static setDefi = definition.set;

  static getRate = (): string => this.rate;
  static setRate(id: string): void {
    this.rate = id;
  }

  static getRateValue(): number | undefined {
    return this.rates.find(({ id }) => id === this.rate)?.value;
  }
}
