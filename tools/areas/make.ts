/**
 * Makes app/res/areas.json, the provinces, cities and counties of the address wheel with their
 * codes, from the national list of 2016. Stored addresses hold these codes: keep them resolving.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { AreaMap } from '@/common/util/areaTables';

const names: Record<string, string> = JSON.parse(
  readFileSync(require.resolve('gb2260/lib/201607.json'), 'utf8'),
);

/** In the order of the first wheel. */
const PROVINCES = [
  ...['140000', '810000', '650000', '370000', '510000', '520000', '230000', '350000', '610000'],
  ...['120000', '340000', '460000', '210000', '310000', '410000', '430000', '620000', '640000'],
  ...['150000', '820000', '130000', '110000', '540000', '500000', '320000', '330000', '630000'],
  ...['450000', '420000', '360000', '440000', '530000', '220000', '710000'],
];
const MUNICIPALITIES = ['110000', '120000', '310000', '500000'];
/** The list names no county of these: one city with one county stands for the whole. */
const WHOLE: Record<string, string> = { '710000': '台湾', '810000': '香港', '820000': '澳门' };
const REGIONS = /^(新疆|广西|内蒙古|宁夏|西藏).*自治区$/;

const peoples =
  '满|蒙古|回|达斡尔|鄂温克|朝鲜|畲|土家|苗|瑶|侗|壮|仫佬|毛南|各|黎|羌|彝|藏|仡佬|布依|水|哈尼|傣|拉祜|佤|布朗|' +
  '纳西|白|普米|傈僳|独龙|怒|景颇|裕固|哈萨克|东乡|保安|撒拉|土';
const PEOPLES = new RegExp(
  `(?<=..)(?:(?:${peoples})族|蒙古|哈萨克|塔吉克|锡伯|柯尔克孜)+(?=自治[州县旗]$)`,
);

/** 延边朝鲜族自治州 → 延边自治州, 东乡族自治县 → 东乡自治县. */
function shortName(name: string): string {
  const short = name
    .replace(REGIONS, '$1')
    .replace(PEOPLES, '')
    .replace(/族(?=自治[县旗]$)/, '');
  return short.replace(/^(甘南|临夏)自治州$/, '$1');
}

const codes = Object.keys(names).sort();
const isCity = (code: string) => code.endsWith('00') && !code.endsWith('0000');
/** Stands in the list for a city's districts as a whole, or for a province's own counties. */
const isHeading = (code: string) => /^市辖区$|^县$|直辖县级行政区划$/.test(names[code]);

const counties = (start: string) =>
  codes.filter((code) => code.startsWith(start) && !code.endsWith('00') && !isHeading(code));

function citiesOf(province: string): AreaMap[string]['city'] {
  const start = province.slice(0, 2);
  if (WHOLE[province]) {
    const name = WHOLE[province];
    return { [name]: { id: `${start}0100`, county: { [name]: `${start}0101` } } };
  }
  if (MUNICIPALITIES.includes(province)) {
    const id = province === '500000' ? '500200' : `${start}0100`;
    return { [names[province]]: city(id, counties(start)) };
  }
  const cities = codes.filter((code) => code.startsWith(start) && isCity(code) && !isHeading(code));
  const underProvince = counties(`${start}90`);
  return Object.fromEntries(
    [...cities, ...underProvince].map((code) => {
      const own = isCity(code) ? counties(code.slice(0, 4)) : [];
      return [shortName(names[code]), city(code, own.length ? own : [code])];
    }),
  );
}

const city = (id: string, own: string[]) => ({
  id,
  county: Object.fromEntries(own.map((code) => [shortName(names[code]), code])),
});

const rows = PROVINCES.map((id) => {
  const name = shortName(names[id]);
  return `${JSON.stringify(name)}:${JSON.stringify({ id, city: citiesOf(id) })}`;
});
writeFileSync(join(__dirname, '../../app/res/areas.json'), `{${rows.join(',\n')}}\n`);
