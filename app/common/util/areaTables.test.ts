/*
 * Checks the area tables against known totals and codes, and that names and codes lead to each
 * other for every county.
 */
import { AreaCodeTable, AreaTable, countyCode, countyNames } from './areaTables';

/** Of each province: its code, its cities, its counties. */
const PROVINCES = `
  山西省 140000 11 119, 香港特别行政区 810000 1 1, 新疆 650000 19 101, 山东省 370000 17 137,
  四川省 510000 21 183, 贵州省 520000 9 88, 黑龙江省 230000 13 128, 福建省 350000 9 85,
  陕西省 610000 10 107, 天津市 120000 1 16, 安徽省 340000 16 105, 海南省 460000 19 25,
  辽宁省 210000 14 100, 上海市 310000 1 16, 河南省 410000 18 159, 湖南省 430000 14 122,
  甘肃省 620000 14 87, 宁夏 640000 5 22, 内蒙古 150000 12 103, 澳门特别行政区 820000 1 1,
  河北省 130000 13 169, 北京市 110000 1 16, 西藏 540000 7 74, 重庆市 500000 1 38,
  江苏省 320000 13 96, 浙江省 330000 11 90, 青海省 630000 8 43, 广西 450000 14 111,
  湖北省 420000 17 103, 江西省 360000 11 100, 广东省 440000 21 121, 云南省 530000 16 129,
  吉林省 220000 9 60, 台湾省 710000 1 1`;

test('the wheel offers every province in its order, with all its cities and counties', () => {
  const counted = AreaTable().map(({ name, city }) =>
    [name, AreaCodeTable()[name].id, city.length, city.flatMap(({ area }) => area).length].join(
      ' ',
    ),
  );
  // The provinces are compared as a list, so a changed order fails as well as a changed count.
  expect(counted).toEqual(PROVINCES.trim().split(/,\s+/));
});

// Names must match the keys exactly: the table has 广西, so the long form in the last row finds
// nothing and gives an empty code.
test.each([
  ['北京市', '北京市', '海淀区', '110108'],
  ['上海市', '上海市', '崇明区', '310151'],
  ['重庆市', '重庆市', '开州区', '500154'],
  ['海南省', '三沙市', '三沙市', '460300'],
  ['湖北省', '仙桃市', '仙桃市', '429004'],
  ['香港特别行政区', '香港', '香港', '810101'],
  ['吉林省', '延边自治州', '延吉市', '222401'],
  ['甘肃省', '临夏', '东乡自治县', '622926'],
  ['内蒙古', '呼伦贝尔市', '鄂温克自治旗', '150724'],
  ['广西壮族自治区', '南宁市', '青秀区', ''],
])('%s, %s, %s has the code "%s"', (province, city, county, code) => {
  expect(countyCode(province, city, county)).toBe(code);
});

test('the code of every county leads back to its names', () => {
  for (const { name, city } of AreaTable()) {
    for (const { name: cityName, area } of city) {
      for (const county of area) {
        const names = [name, cityName, county] as const;
        // 开州区 gets through because of the extra city key in the table by codes: 500154 is
        // shortened to 500100, which stands for the same city as 500200.
        expect(countyNames(countyCode(...names))).toEqual(names);
      }
    }
  }
});

// '110000' does find its province, but no county has that code. The code is cut up as text, so
// short or odd input ends in undefined and not in an error.
test.each(['', '0', '-1', '110000', '110100', '999999'])('"%s" is no county', (code) => {
  expect(countyNames(code)).toBeUndefined();
});
