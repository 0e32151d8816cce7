import type { ReactNode } from 'react';

import { ageGroupLabel } from './ageGroupLabel';
import { Base, type BaseProps } from './Base';

/**
 * A section, row or pop-up inside a screen. `param` is a copy of the properties it was made with and
 * changes only through `refresh`; what must follow the screen's reloads is read from `parent.data`.
 */
export class Area<Props extends object = object, PageData = unknown> extends Base<
  Props,
  unknown,
  Props
> {
  /** The screen's data when this section was made. */
  readonly pdata: PageData | undefined;

  constructor(props: Props & BaseProps) {
    super(props);
    this.param = { ...props };
    this.pdata = props.parent?.data as PageData | undefined;
  }

  _getGroup(code: unknown): string {
    return ageGroupLabel(code);
  }

  refresh(param: Partial<Props> = {}, noRedraw = false): void {
    this.param = { ...this.param, ...param };
    if (!noRedraw) this._refresh();
  }

  renderArea(): ReactNode {
    return null;
  }

  override render(): ReactNode {
    return this.renderArea();
  }
}
