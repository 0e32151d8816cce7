import { Component, useEffect, useState, type ComponentType, type ReactNode } from 'react';

import {
  WayBack,
  type HeaderNavigation,
  type HeaderOptions,
  type HeaderRoute,
} from '@/core/headers';
import type { RouteName } from '@/core/routes';
import { nameScreenClass } from '@/core/screenClasses';
import { ErrorView } from '@/core/views/ErrorView';
import { Loading } from '@/core/views/Loading';
import { whenIdle } from '@/platform/idle';
import { readSharedCode } from '@/platform/sharedCode';

import { Boot } from './Boot';
import { RouteTable, type ScreenClass } from './routeTable';

const loaded = new Map<string, ScreenClass>();

function take(name: RouteName, screen: ScreenClass): void {
  nameScreenClass(screen, name);
  loaded.set(name, screen);
}

take('Boot', Boot); // the first screen comes with the app itself

async function load(name: RouteName): Promise<void> {
  await readSharedCode();
  take(name, await RouteTable[name]());
}

/** Loads screens before anybody opens them, one by one while the app has nothing else to do. */
export async function preload(names: readonly RouteName[]): Promise<void> {
  for (const name of names) {
    await whenIdle();
    await load(name).catch(() => undefined); // opening it tries again
  }
}

export type ScreenProps = {
  route: HeaderRoute;
  navigation: HeaderNavigation & { setOptions: (options: object) => void };
};

/** The title bar that a screen's class asks for; undefined until the class is loaded. */
export function headerOf(name: string): HeaderOptions | undefined {
  const screen = loaded.get(name);
  return screen && (screen.navigationOptions?.() ?? {});
}

/** The loading view, once a screen is longer in coming than a blink. */
function LongWait({ name }: { name: RouteName }) {
  const [isLong, setLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLong(true), 200);
    return () => clearTimeout(timer);
  }, []);
  return (
    isLong && (
      <>
        <Loading />
        <WayBack screen={name} />
      </>
    )
  );
}

/**
 * The component that the navigator registers for a route: it loads the screen when first opened. A screen
 * that fails to draw shows the error view in its own place, and the others go on.
 */
export function lazyScreen(name: RouteName): ComponentType<ScreenProps> {
  return class LazyScreen extends Component<ScreenProps, { failed?: boolean; ready?: boolean }> {
    static displayName = `Lazy(${name})`;
    static getDerivedStateFromError = () => ({ failed: true });
    override state = { failed: false, ready: loaded.has(name) };
    private gone = false;

    override componentDidMount() {
      if (!this.state.ready) this.load();
    }

    override componentWillUnmount() {
      this.gone = true;
    }

    private load = () => {
      this.setState({ failed: false });
      load(name).then(
        () => {
          if (this.gone) return;
          this.setState({ ready: true });
          this.props.navigation.setOptions({}); // now the title bar is known
        },
        () => !this.gone && this.setState({ failed: true }),
      );
    };

    override render(): ReactNode {
      const Screen = loaded.get(name) as ComponentType<ScreenProps> | undefined;
      if (this.state.failed) return this.renderFailure();
      return Screen ? <Screen {...this.props} /> : <LongWait name={name} />;
    }

    private renderFailure() {
      return (
        <>
          <ErrorView refresh={this.load} />
          <WayBack screen={name} header={headerOf(name)} />
        </>
      );
    }
  };
}
