import { oncePerVersion } from './oncePerVersion';

/** The notice above the free courses. */
export const NotifyRecord = oncePerVersion('APP_NOTIFY');
