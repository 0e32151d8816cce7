import { AccountPwd } from './AccountPwd';

/** The same under the name by which links open it. */
export class AccountPwdMain extends AccountPwd {}
