import type { BaseProps } from '@/core/Base';
import { Page, type RouteProps } from '@/core/Page';
import type { Params } from '@/core/types';

const differs = (a: object, b: object) =>
  Object.keys({ ...a, ...b }).some((key) => !Object.is(Reflect.get(a, key), Reflect.get(b, key)));

/**
 * A part of the member catalogue that redraws only when its properties or state have changed: the list of packs
 * is long, and what stands around it redraws with every class that the parent scrolls to.
 */
export class LegacyPage<
  Param extends object = Params,
  Data = unknown,
  Props extends object = object,
> extends Page<Param, Data, Props> {
  override shouldComponentUpdate(next: Props & RouteProps & BaseProps, state: object): boolean {
    return differs(this.props, next) || differs(this.state ?? {}, state ?? {});
  }
}
