import { createDecipheriv, createHash } from 'node:crypto';

import { BLUE_SPIRIT_ENCRYPTION_KEY } from '@/core/AppConfig';

import { blueShareCode, maskBuyer, progress } from './rules';

/** As `openssl enc -d -aes-256-cbc -md md5` reads it. */
function decipher(text: string) {
  const bytes = Buffer.from(text, 'base64');
  expect(bytes.subarray(0, 8).toString()).toBe('Salted__');
  const seed = Buffer.concat([Buffer.from(BLUE_SPIRIT_ENCRYPTION_KEY), bytes.subarray(8, 16)]);
  let derived = Buffer.alloc(0);
  for (let last = derived; derived.length < 48; derived = Buffer.concat([derived, last]))
    last = createHash('md5').update(last).update(seed).digest();
  const cipher = createDecipheriv('aes-256-cbc', derived.subarray(0, 32), derived.subarray(32));
  return cipher.update(bytes.subarray(16), undefined, 'utf8') + cipher.final('utf8');
}

test('an invitation text carries the sender’s number, each time enciphered anew', () => {
  const begin = '复制本段后打开Venloraapp，Quillet送您50元优惠券#';
  const invitation = { phone: 13800138000, blueShareSource: 'hb' };
  const codes = [1, 2].map(() => {
    const [start, code, source] = blueShareCode(invitation).split('#');
    expect([`${start}#`, source]).toEqual([`「邀您加入Venlora会员」${begin}`, 'hb']);
    expect(code).toHaveLength(44);
    return code!;
  });
  expect(codes[0]).not.toBe(codes[1]);
  expect(codes.map(decipher)).toEqual(['13800138000', '13800138000']);
  expect(blueShareCode({ ...invitation, courseName: '好好说话' })).toMatch(`「好好说话」${begin}`);
});

test.each([
  ['13800138000', '138****8000'],
  ['1380013800', '1380013800'],
  ['1380013800099', '138****800099'],
])('of the buyer %s the member sees %s', (phone, seen) => expect(maskBuyer(phone)).toBe(seen));

test.each([
  [1, '还差 500.00 权益值升级为二星传播大使'],
  [5, '还差 500.00 权益值升级为超级传播大使'],
  [6, '邀请更多好友赚取更多权益值'],
])('at level %s: %s', (level, text) => {
  const member = { id: 1, name: '', next_level_need: 500_000, income: 0, balance: 0 };
  expect(progress({ ...member, level })).toBe(text);
});
