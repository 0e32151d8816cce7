/** Who asked, and tells the user what is wrong. */
type Asker = { showMsg(text: string): void };
type Text = string | number | null | undefined;
type Rule = [message: string, isBroken: (text: string) => boolean];

const PASSWORD = /^[A-Za-z0-9~!@#$%^&*()+=|{}:;,.<>/?！￥…（）—【】‘；：”“。，、？]*$/;
/** A name like "a.b" before the "@" and at least two parts after it, or a phone number. */
const ALIPAY_ACCOUNT = /^(\w+(\.\w+)*@\w+(\.\w+)+|\d{9,11})$/;

/** Shows the message of the first rule that is broken; true when there is none. */
function passes(text: Text, asker: Asker, ...rules: Rule[]): boolean {
  const broken = rules.find(([, isBroken]) => isBroken(String(text ?? '')));
  if (broken) asker.showMsg(broken[0]);
  return !broken;
}

/** Checks what a user typed before it is sent. Each tells the user of the first thing that is wrong. */
export class Check {
  static checkPwd(password: Text, asker: Asker): boolean {
    return passes(
      password,
      asker,
      ['密码不能为空', (text) => !text],
      ['密码不能小于6位', (text) => text.length < 6],
      ['密码不能大于20位', (text) => text.length > 20],
      ['密码包含非法字符', (text) => !PASSWORD.test(text)],
    );
  }

  /** Blanks between the digits are fine. */
  static checkPhone(phone: Text, asker: Asker): boolean {
    return passes(
      phone,
      asker,
      ['手机号不能为空', (text) => !text.trim()],
      ['请输入正确手机号', (text) => !/^\d{6,14}$/.test(text.replace(/\s/g, ''))],
    );
  }

  static checkSmsCode(code: Text, asker: Asker): boolean {
    return passes(
      code,
      asker,
      ['验证码不能为空', (text) => !text],
      ['请输入正确的验证码', (text) => text.length !== 4 || Number.isNaN(Number(text))],
    );
  }

  /** An amount of money, also while it is being typed: "12." will do. */
  static checkNumber(amount: Text, asker: Asker): boolean {
    return passes(amount, asker, ['请输入正确的提现金额', (text) => !/^\d+(\.\d*)?$/.test(text)]);
  }

  static checkZHIFUBAO(account: Text, asker: Asker): boolean {
    return passes(account, asker, ['请输入正确的支付宝账号', (text) => !ALIPAY_ACCOUNT.test(text)]);
  }
}
