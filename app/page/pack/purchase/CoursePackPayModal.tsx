import { ChannelSheet } from '@/common/pay/ChannelList';

import type { SectionProps } from '../sections/SectionProps';
import { CoursePackPayList } from './CoursePackPayList';

/** How the pack is to be paid. */
export class CoursePackPayModal extends ChannelSheet<SectionProps> {
  override renderBody() {
    return <CoursePackPayList parent={this} page={this.props.parent} />;
  }
}
