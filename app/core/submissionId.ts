import { md5 } from './cipher';

/** A new `req_id`, by which the service knows a submission however often it arrives. */
export const submissionId = (): string => md5(`${Date.now()} ${Math.random()}`);
