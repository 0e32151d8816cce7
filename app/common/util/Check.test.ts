/*
 * Feeds each check lists of texts and compares the message it shows with the expected one. A table
 * row holds a check, its message and the texts that must all lead to it.
 */
import { Check } from './Check';

/**
 * No message was shown, so `complaint` finds no first call and returns undefined.
 */
const PASSED = undefined;

/** The message that a check shows. */
function complaint(check: keyof typeof Check, text: string | undefined) {
  // The answer and the message must agree: none when the check passes, exactly one otherwise.
  const showMsg = jest.fn();
  const passed = (Check[check] as typeof Check.checkPhone)(text, { showMsg });
  expect(showMsg).toHaveBeenCalledTimes(passed ? 0 : 1);
  return showMsg.mock.calls[0]?.[0];
}

// Lengths are tried on both sides of each limit: 14 digits pass as a phone number and 15 don't.
// Full-width digits fail since `\d` takes ASCII only, while `\s` also strips a no-break space.
test.each<[keyof typeof Check, string | undefined, (string | undefined)[]]>([
  ['checkPwd', '密码不能为空', [undefined, '']],
  ['checkPwd', '密码不能小于6位', ['abc12']],
  ['checkPwd', '密码不能大于20位', ['a'.repeat(21)]],
  ['checkPwd', '密码包含非法字符', ['abc 1234', 'abc-123', 'abc_123', '[abc123]', 'abc’123']],
  [
    'checkPwd',
    PASSED,
    ['abc123', 'a'.repeat(20), '！￥（）【】', '~!@#$%^&*()+=|{}:;,.', '…—“‘”，'],
  ],

  ['checkPhone', '手机号不能为空', [undefined, '', ' \u3000']],
  ['checkPhone', '请输入正确手机号', ['12345', '1'.repeat(15), '+8613800138000', '１３８００１']],
  ['checkPhone', PASSED, ['123456', '1'.repeat(14), ' 138\u00a00013 8000']],

  ['checkSmsCode', '验证码不能为空', [undefined, '']],
  ['checkSmsCode', '请输入正确的验证码', ['123', '12345', '12a4', ' 1234']],
  ['checkSmsCode', PASSED, ['1234', '0000']],

  ['checkNumber', '请输入正确的提现金额', ['', '.5', '1,5', '1.2.3', '-1']],
  ['checkNumber', PASSED, ['12', '12.5', '12.']],

  ['checkZHIFUBAO', '请输入正确的支付宝账号', ['a@b', 'a-b@c.cn', 'a@b.cn 谢谢', 'ab123456789']],
  ['checkZHIFUBAO', '请输入正确的支付宝账号', ['12345678', '1'.repeat(12)]],
  ['checkZHIFUBAO', PASSED, ['li.lei@mail.example.cn', '123456789', '13800138000']],
])('%s, %s: %j', (check, message, texts) => {
  expect(texts.map((text) => complaint(check, text))).toEqual(texts.map(() => message));
});
