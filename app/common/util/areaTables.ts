/**
 * Provinces with their cities and counties. Keyed by names, every `id` and county is a six-digit
 * code; keyed by codes, it is a name.
 */
export type AreaMap = Record<
  string,
  { id: string; city: Record<string, { id: string; county: Record<string, string> }> }
>;

type Province = { name: string; city: { name: string; area: string[] }[] };

// The tables are large and few users open an address: each is made when it is first asked for.
const onDemand = <T>(make: () => T) => {
  let table: T | undefined;
  return () => (table ??= make());
};

/** The code of every name: `AreaCodeTable()['广东省'].city['东莞市'].county['东莞市']`. */
export const AreaCodeTable = onDemand<AreaMap>(() => require('@/res/areas.json'));

/** The names in the order of the address wheel. */
export const AreaTable = onDemand<Province[]>(() =>
  Object.entries(AreaCodeTable()).map(([name, { city }]) => ({
    name,
    city: Object.entries(city).map(([cityName, { county }]) => ({
      name: cityName,
      area: Object.keys(county),
    })),
  })),
);

/** The names of every code: `AreaByCodeTable()['440000'].city['441900'].county['441900']`. */
const AreaByCodeTable = onDemand<AreaMap>(() => {
  const table: AreaMap = {};
  for (const [provinceName, province] of Object.entries(AreaCodeTable())) {
    const cities = (table[province.id] = { id: provinceName, city: {} as AreaMap[string]['city'] });
    for (const [cityName, { id, county }] of Object.entries(province.city)) {
      const byCode = Object.entries(county).map(([name, code]) => [code, name]);
      cities.city[id] = { id: cityName, county: Object.fromEntries(byCode) };
    }
  }
  // Chongqing's districts are kept under 500200, though their own codes begin with 5001.
  const chongqing = table['500000'].city;
  chongqing['500100'] = chongqing['500200'];
  return table;
});

/** A county's code; empty for names that the tables lack. */
export const countyCode = (province: string, city: string, county: string): string =>
  AreaCodeTable()[province]?.city[city]?.county[county] ?? '';

/** Province, city and county of a county's code; nothing for other codes. */
export function countyNames(code: string): [string, string, string] | undefined {
  const province = AreaByCodeTable()[`${code.slice(0, 2)}0000`];
  // What has no city above it (东莞市, 仙桃市) stands as a city under its own code.
  const city = province?.city[code] ?? province?.city[`${code.slice(0, 4)}00`];
  const county = city?.county[code];
  return county ? [province.id, city.id, county] : undefined;
}
