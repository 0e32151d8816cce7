import type { RouteName } from './routes';

type ScreenClass = abstract new (props: never) => object;

/** Route names of the screen classes that have been loaded: a build shortens class names. */
const names = new Map<unknown, RouteName>();

export function nameScreenClass(screen: ScreenClass, routeName: RouteName): void {
  if (!names.has(screen)) names.set(screen, routeName);
}

/** A screen as callers name it: by its route or, once it has been opened, by its class. */
export type ScreenRef = RouteName | ScreenClass;

/** Empty for a class that is no route. */
export const routeNameOf = (screen: ScreenRef | 'Main'): RouteName | 'Main' | '' =>
  typeof screen === 'string' ? screen : (names.get(screen) ?? '');
