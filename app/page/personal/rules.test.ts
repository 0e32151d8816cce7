/*
 * Checks the county codes found for the map's place names, and the address to which an inviting
 * user is sent.
 */
import { H5_HOST } from '@/core/AppConfig';

import { countyAt, invitationAddress, type MapPlace } from './rules';

// An empty list stands for a level the place lacks. For 东莞市 the missing district falls back to the
// city's name, and 临平区 expects an empty code rather than a neighbour's.
test.each<[MapPlace['province'], MapPlace['city'], MapPlace['district'], string]>([
  ['上海市', [], '徐汇区', '310104'],
  ['广东省', '广州市', '天河区', '440106'],
  ['广西壮族自治区', '南宁市', '青秀区', '450103'],
  ['内蒙古自治区', '呼伦贝尔市', '鄂温克族自治旗', '150724'],
  ['吉林省', '延边朝鲜族自治州', '延吉市', '222401'],
  ['甘肃省', '临夏回族自治州', '东乡族自治县', '622926'],
  ['海南省', [], '白沙黎族自治县', '469025'],
  ['广东省', '东莞市', [], '441900'],
  ['浙江省', '杭州市', '临平区', ''],
  [[], [], [], ''],
])('the map\'s %s, %s, %s has the code "%s"', (province, city, district, code) => {
  expect(countyAt({ province, city, district })).toBe(code);
});

test('only the service itself learns who invites', () => {
  // The space in the token shows that it gets encoded, as `a%20b`.
  const invitation = { img_url: '', wap_us: 'a b', invite_params: 'channel=1', invite_url: '' };
  const own = `${H5_HOST}/#/invite`;
  const other = 'https://example.com/invite';
  expect(invitationAddress({ ...invitation, link_url: own })).toBe(`${own}?u=a%20b&channel=1`);
  expect(invitationAddress({ ...invitation, link_url: other })).toBe(`${other}?u=&channel=1`);
});
