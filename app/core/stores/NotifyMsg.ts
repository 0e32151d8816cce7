import { oncePerVersion } from './oncePerVersion';

/** The prompt above the messages to allow notifications. */
export const NotifyMsg = oncePerVersion('NotifyMsg');
