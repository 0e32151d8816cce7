/** The wheel's rows as users know them; the blanks are part of them. */
export const COUNTRIES = [
  '中国大陆 +86',
  '香港 +852',
  '澳门 +853',
  '台湾 +886',
  '美国  +1',
  '澳大利亚 +0061',
  '日本  +81',
  '加拿大  +1',
  '新西兰  +64',
  '新加坡  +65',
  '瑞士  +41',
  '法国  +33',
  '德国  +49',
  '英国  +44',
  '韩国  +82',
  '马来西亚  +60',
  '意大利 +39',
];

export const HOME_CODE = '86';

/** The dialling code as the server takes it: of Australia "0061". */
export const diallingCodeOf = (country: string): string => country.split('+')[1] ?? HOME_CODE;

/** As in "138****1234". */
export function maskPhone(phone: string | number): string {
  const text = String(phone);
  return `${text.slice(0, 3)}****${text.slice(7, 18)}`;
}
