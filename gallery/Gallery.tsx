/*
 * Draws one test page, chosen by the address, inside the providers and hosts that widgets count
 * on. `componentDidMount` starts the lazy load and puts the page or an error into state, from
 * which `renderPage` picks what to show. Without a name in the address, `Contents` loads the pages
 * to list their variants as links. The address is read once per `Gallery`, so a link takes effect
 * by loading the document again.
 */
import { Component, type ComponentType, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { PopupLayer } from '@/common/widgets/popups/PopupLayer';
import { AlertHost } from '@/platform/alert';
import { StandInHost } from '@/platform/standInSheet';
import { WheelPickerHost } from '@/platform/WheelPicker';

type TestPage = { default: ComponentType } & Record<string, ComponentType>;

/** Each page is a bundle of its own, so that one that doesn't compile spoils only itself. */
const pages = require.context('./pages', false, /\.tsx$/, 'lazy');
/**
 * './Lists.tsx' becomes 'Lists', the form `?page=` takes; the path for `pages` is built back from
 * it.
 */
const names = pages.keys().map((key) => key.replace(/^\.\/|\.tsx$/g, ''));

/**
 * Shows the test pages in gallery/pages/: `?page=Name` draws the default export,
 * `?page=Name&show=Variant` the named one, and without a page comes the list of all.
 */
export class Gallery extends Component<object, { page?: TestPage; error?: Error }> {
  override state: { page?: TestPage; error?: Error } = {};
  private address = new URLSearchParams(globalThis.location?.search);

  /**
   * What a page throws while rendering ends in the same `error` as a failed load, so `renderPage`
   * shows both alike.
   */
  static getDerivedStateFromError(error: Error) {
    return { error };
  }

  override componentDidMount() {
    const name = this.address.get('page');
    if (!name) return;
    // An unknown name never reaches `pages`; it becomes null and then an error that says which
    // file is wanted.
    Promise.resolve(names.includes(name) ? pages(`./${name}.tsx`) : null).then(
      (page: TestPage | null) =>
        this.setState(page ? { page } : { error: new Error(`No gallery/pages/${name}.tsx`) }),
      (error: Error) => this.setState({ error }),
    );
  }

  /**
   * The order counts: an error comes before everything else, a missing name gives the list, and
   * nothing is drawn while the page is still loading.
   */
  private renderPage(): ReactNode {
    const { page, error } = this.state;
    if (error) return <Text style={styles.error}>{error.stack ?? error.message}</Text>;
    if (!this.address.get('page')) return <Contents />;
    if (!page) return null;
    const show = this.address.get('show') ?? 'default';
    const Shown = page[show];
    return Shown ? <Shown /> : <Text style={styles.error}>No export named {show}</Text>;
  }

  /**
   * `hosts` stands below the class, which works because it is read while rendering, after the
   * module has run. Its list never changes, so the place will do as key.
   */
  override render() {
    return (
      <GestureHandlerRootView style={styles.fill}>
        <SafeAreaProvider>
          <PopupLayer>{this.renderPage()}</PopupLayer>
          {hosts.map((Host, place) => (
            <Host key={place} />
          ))}
        </SafeAreaProvider>
      </GestureHandlerRootView>
    );
  }
}

/** What the app mounts above its screens, for the pages that call on it. */
const hosts = [WheelPickerHost, StandInHost, AlertHost].filter(Boolean) as ComponentType[];

/** All pages with their variants. */
class Contents extends Component<object, { variants: Record<string, string[]> }> {
  override state = { variants: {} as Record<string, string[]> };

  /**
   * Pages arrive independently. One that fails to load is passed over here and keeps its plain
   * link, which shows the error once opened.
   */
  override componentDidMount() {
    for (const name of names) {
      Promise.resolve(pages(`./${name}.tsx`)).then(
        (page: TestPage) => this.addVariants(name, page),
        () => undefined,
      );
    }
  }

  private addVariants(name: string, page: TestPage) {
    // Capitalised named exports count as variants, so helpers such as a `range` would be left out.
    const shown = Object.keys(page).filter((key) => key !== 'default' && /^[A-Z]/.test(key));
    // Merges into the latest state, as several pages may arrive before the next render and would
    // otherwise overwrite one another.
    this.setState(({ variants }) => ({ variants: { ...variants, [name]: shown } }));
  }

  override render() {
    return (
      <ScrollView contentContainerStyle={styles.contents}>
        {names.map((name) => (
          <View key={name} style={styles.entry}>
            <Link label={name} address={`?page=${name}`} />
            {this.state.variants[name]?.map((variant) => (
              <Link key={variant} label={variant} address={`?page=${name}&show=${variant}`} small />
            ))}
          </View>
        ))}
        {!names.length && <Text>Put the first page into gallery/pages/.</Text>}
      </ScrollView>
    );
  }
}

function Link({ label, address, small }: { label: string; address: string; small?: boolean }) {
  const link = { href: address } as object; // the browser's Text draws a real link
  return (
    <Text {...link} style={small ? styles.variant : styles.name}>
      {label}
    </Text>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  contents: { padding: 16 },
  entry: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    gap: 12,
    marginBottom: 14,
  },
  name: { fontSize: 17, color: '#1a1a1a' },
  variant: { fontSize: 13, color: '#ff7e32' },
  error: { padding: 16, color: '#b00020', fontFamily: 'monospace', fontSize: 12 },
});
