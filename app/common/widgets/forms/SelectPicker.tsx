import type { ReactNode } from 'react';

import { columnsOf, type WheelData } from '@/common/util/PickerData';
import { Area } from '@/core/Area';
import { WheelPicker, type WheelOptions } from '@/platform/WheelPicker';

/**
 * A form field whose value is chosen on the app's wheel. Subclasses draw a row that calls `show`, say
 * what the wheel offers and take the choice in `onConfirm`.
 */
export class SelectPicker<Props extends object = object> extends Area<Props> {
  protected override willUnmount() {
    this.hide();
  }

  /** What differs from the wheel's own texts and colours. */
  selfProps(): Partial<WheelOptions> {
    return {};
  }

  getData(): WheelData {
    return [];
  }

  /** One label for each wheel. */
  getSelectVal(): string[] {
    return [];
  }

  onConfirm(_chosen: string[]): void {}
  onCancel(_chosen: string[]): void {}
  onSelect(_chosen: string[]): void {}

  show(): void {
    const data = this.getData();
    WheelPicker.open({
      ...this.selfProps(),
      columns: (chosen) => columnsOf(data, chosen),
      selected: this.getSelectVal(),
      onConfirm: (chosen) => this.onConfirm(chosen),
      onCancel: (chosen) => this.onCancel(chosen),
      onMove: (chosen) => this.onSelect(chosen),
    });
  }

  hide(): void {
    WheelPicker.hide();
  }

  renderBody(): ReactNode {
    return null;
  }

  override renderArea(): ReactNode {
    return this.renderBody();
  }
}
