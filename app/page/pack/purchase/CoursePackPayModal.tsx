import { Sheet } from '@/common/widgets/Sheet';

import type { SectionProps } from '../sections/SectionProps';
import { CoursePackPayList } from './CoursePackPayList';

/** How the pack is to be paid. Only its own buttons close it. */
export class CoursePackPayModal extends Sheet<SectionProps> {
  override selfProps() {
    return { ...super.selfProps(), backdropPressToClose: false, backButtonClose: false };
  }

  override title() {
    return '选择支付方式';
  }

  override renderBody() {
    return <CoursePackPayList parent={this} page={this.props.parent} />;
  }
}
