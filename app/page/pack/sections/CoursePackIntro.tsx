/*
 * Stacks the pack's pictures in the order of `thumbs`, each as wide as `Variable.wWdith`; without
 * `thumbs` it draws nothing.
 */
import { WholePicture } from '@/common/widgets/media/WholePicture';
import { Variable } from '@/design/Variable';

import type { SectionProps } from './SectionProps';

/** What the pack is about, in pictures. */
export const CoursePackIntro = ({ parent }: SectionProps) =>
  parent.data.course_pack.thumbs?.map((url, place) => (
    <WholePicture key={place} url={url} style={picture} />
  ));

const picture = { width: Variable.wWdith };
