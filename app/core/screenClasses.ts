type ScreenClass = abstract new (props: never) => object;

/** Route names of the screen classes that have been loaded: a build shortens class names. */
const names = new Map<unknown, string>();

export function nameScreenClass(screen: ScreenClass, routeName: string): void {
  if (!names.has(screen)) names.set(screen, routeName);
}

/** A screen as callers name it: by its route or, once it has been opened, by its class. */
export type ScreenRef = string | ScreenClass;

export const routeNameOf = (screen: ScreenRef): string =>
  typeof screen === 'string' ? screen : (names.get(screen) ?? '');
