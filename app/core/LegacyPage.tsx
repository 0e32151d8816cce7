import { Page, type RouteProps } from './Page';
import type { BaseProps } from './Base';
import type { Params } from './types';

const differs = (a: object, b: object) =>
  Object.keys({ ...a, ...b }).some((key) => !Object.is(Reflect.get(a, key), Reflect.get(b, key)));

/** The course catalogue's screen base: it redraws only when its properties or state have changed. */
export class LegacyPage<
  Param extends object = Params,
  Data = unknown,
  Props extends object = object,
> extends Page<Param, Data, Props> {
  override shouldComponentUpdate(next: Props & RouteProps & BaseProps, state: object): boolean {
    return differs(this.props, next) || differs(this.state ?? {}, state ?? {});
  }
}
