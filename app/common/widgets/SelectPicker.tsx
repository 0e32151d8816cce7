import type { ReactNode } from 'react';

import { Area } from '@/core/Area';
import { WheelPicker, type WheelOptions } from '@/platform/WheelPicker';

/** The labels of one wheel, or entries that each lead from one label to the data of the next wheel. */
export type WheelData = string[] | Record<string, WheelData>[];

/** A form field whose value is chosen on the app's wheel. Subclasses draw the row that calls `show`. */
export class SelectPicker<Props extends object = object> extends Area<Props> {
  protected override willUnmount() {
    this.hide();
  }

  /** Texts and colours that differ from the wheel's own. */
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

/** The wheels that a choice leads to. */
function columnsOf(data: WheelData, [label, ...further]: string[]): string[][] {
  const entries = data.map((entry): [string, WheelData] =>
    typeof entry === 'string' ? [entry, []] : Object.entries(entry)[0]!,
  );
  if (!entries.length) return [];
  const next = entries.find(([name]) => name === label)?.[1] ?? [];
  return [entries.map(([name]) => name), ...columnsOf(next, further)];
}
