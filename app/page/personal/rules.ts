import { AreaCodeTable } from '@/common/util/areaTables';
import { isOwnAddress } from '@/core/AppConfig';
import { addQuery } from '@/platform/webAddress';
import { Images } from '@/res/images';

import type { InviteInfo } from './records';

/** Where a position lies, in the map's names. What a place doesn't have comes as an empty list. */
export type MapPlace = Record<'province' | 'city' | 'district', string | []>;

const MUNICIPALITIES = ['北京市', '天津市', '重庆市', '上海市'];

/**
 * Finds a place by the map's name. The table leaves out whose an autonomous region is: "广西" for
 * "广西壮族自治区", "延边自治州" for "延边朝鲜族自治州".
 */
function named<Place>(places: Record<string, Place>, long: string): [string, Place] | undefined {
  const entries = Object.entries(places);
  const isShortFor = (short: string) => {
    const stem = short.replace(/自治[州县旗]$/, '');
    return !/[省市县区旗盟]$/.test(stem) && long.startsWith(stem) && /自治/.test(long);
  };
  return entries.find(([name]) => name === long) ?? entries.find(([name]) => isShortFor(name));
}

/** The code of the county in which a position lies; empty when the table doesn't have it. */
export function countyAt({ province, city, district }: MapPlace): string {
  // What lies directly under its province is a city with one county, both of its own name.
  const cityName = MUNICIPALITIES.includes(String(province)) ? province : String(city) || district;
  const [, cities] = named(AreaCodeTable(), String(province)) ?? [];
  const [, counties] = (cities && named(cities.city, String(cityName))) ?? [];
  const [, code] = (counties && named(counties.county, String(district) || String(city))) ?? [];
  return code ?? '';
}

export const sexText = (sex: number): string => (sex === 1 ? '男孩' : '女孩');

/** Stands in for a child without a picture. */
export const childPicture = (sex: number) => (sex === 1 ? Images.pic_boy : Images.pic_girl);

/** The page from which the user invites friends. Only the service itself is told who that is. */
export function invitationAddress({ link_url, wap_us, invite_params }: InviteInfo): string {
  const token = isOwnAddress(link_url) ? encodeURIComponent(wap_us) : '';
  return addQuery(link_url, `u=${token}&${invite_params}`);
}
