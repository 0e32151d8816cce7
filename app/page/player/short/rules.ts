/*
 * Builds a tip's analytics properties, for watching and for sharing, with one age label: 1 gives
 * `0-6`, any other value `6+`.
 */
import type { KnowledgeTip } from './records';

const ageOf = ({ age }: KnowledgeTip) => (age === 1 ? '0-6' : '6+');

/** A short video as the analytics know it. */
export const tipProperties = (tip: KnowledgeTip) => ({
  short_video_id: tip.id,
  short_video_name: tip.name,
  short_video_age: ageOf(tip),
});

export const shareProperties = (tip: KnowledgeTip) => ({
  share_content_type: '育儿小知识',
  share_page_name: '育儿小知识播放页',
  share_content_name: tip.name,
  share_content_age: ageOf(tip),
});
