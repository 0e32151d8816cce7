/*
 * Checks that `DevData` finds the same row for 104 and '104', and what it puts into records whose
 * id has no row.
 */
import { Images } from '@/res/images';

import { DevData } from './DevData';

test('abilities get the table’s subtitle and picture, whatever the service sent', () => {
  const sent = [
    { id: 104, desc: '来自服务器' },
    { id: '104', desc: '来自服务器' },
    { id: 99, desc: '来自服务器' },
  ];
  const abilities = DevData.getDevInfo(sent);
  // `toBe` compares identity: the sent record itself was changed, not a copy of it.
  expect(abilities[0]).toBe(sent[0]);
  expect(abilities.map(({ desc }) => desc)).toEqual([
    '情绪控制收放自如',
    '情绪控制收放自如',
    undefined,
  ]);
  // Id 99 has no row in `cate`, though `vipCate` has one, so the general picture is used.
  expect(abilities[2]!.img).toBe(Images.dev_tongyong);
});

test.each([
  [7, Images.pic_collage_savant],
  ['7', Images.pic_collage_savant],
  [13, Images.pic_collage_puberty],
  [undefined, Images.pic_collage_puberty],
])('the header of college %p', (id, img) => {
  expect(DevData.getSingleCollegeInfo(id).img).toBe(img);
});

test('ids that the tables lack get a picture too', () => {
  expect(DevData.getCollegeType([{ id: 20 }])[0]!.img).toBe(Images.icon_collage_psychology);
  expect(DevData.getVIPDevInfo([{ id: 20 }])[0]!.img).toBe(Images.vip_buy_0_6_1);
  expect(DevData.getSingNote(20)).toBe('');
});
