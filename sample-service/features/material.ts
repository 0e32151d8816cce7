/*
 * Builds the practice material that goes with a course or lecture: materialWith fills in the fixed
 * parts, and materialFor supplies the text and picture of a lecture.
 */
import type { PlanMaterial } from '@/page/plan/records';

import type { LecturePlan } from '../content/lectures';
import type { Call } from '../frame';

/** What goes with a course or a lecture: a text, then the same for all. */
export const materialWith = (call: Call, text: string, picture: string): PlanMaterial => ({
  template: 'text,mp3,graphic,pdf',
  text,
  mp3: 1,
  mp3_url: call.address('/media/files/melody.m4a'),
  mp3_duration: 39,
  graphic: `<div><b>挑一句写在便签上，贴在冰箱旁边。</b></div><div><img src="${call.address(picture)}"></div><div>过几天再看看：这句话用上了吗？孩子是怎么回应的？</div>`,
  pdf: '亲子练习表（可打印）',
  pdf_url: call.address('/media/worksheet.pdf'),
});

/**
 * The picture is passed as a path, since materialWith makes the address itself.
 */
export const materialFor = (call: Call, { id, name }: LecturePlan): PlanMaterial =>
  materialWith(
    call,
    `《${name}》听完了，先不急着全都做到。\n从讲座里挑一句您最想说的话，换成自己平时的说法。\n找个轻松的时候对孩子说一次，再听听孩子怎么回答。`,
    `/media/lecture/${id}.png`,
  );
