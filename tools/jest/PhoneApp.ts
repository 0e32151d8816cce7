/*
 * Renders the client with react-test-renderer and lets a test look for texts, tap and type.
 * Meanwhile it gathers console errors and warnings, and drawn parts that a phone wouldn't take.
 * sees polls until a text is there and then checks the whole tree; tap waits through sees, while
 * fill doesn't, so its field must already be drawn. All findings meet in faults, which errors
 * quote and close returns.
 */
import { createElement, type ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import {
  create,
  type ReactTestInstance,
  type ReactTestRenderer,
  type ReactTestRendererNode,
} from 'react-test-renderer';

const styleAttributes: Record<string, true | { process?: (value: unknown) => unknown }> =
  require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;

type Drawn = ReactTestRendererNode | ReactTestRendererNode[] | null;

/** The client as a phone draws it, and somebody who looks at it and taps. */
export class PhoneApp {
  /**
   * As a set it keeps a message that comes with every drawing only once.
   */
  private faults = new Set<string>();
  private view: ReactTestRenderer;

  constructor(App: ComponentType) {
    // It lives at its own pace, as on a phone.
    Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
    // The spies stand before create, so that messages of the first drawing are caught too.
    const note = (...texts: unknown[]) => void this.faults.add(texts.join(' '));
    jest.spyOn(console, 'error').mockImplementation(note);
    jest.spyOn(console, 'warn').mockImplementation(note);
    this.view = create(createElement(App));
  }

  async sees(text: string): Promise<void> {
    for (const end = Date.now() + 60_000; !this.find(text);) {
      if (Date.now() > end) throw this.surprise(`There is no "${text}"`);
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
    this.check(this.view.toJSON(), false);
  }

  /** Taps what says this or is called so, once it is there. */
  async tap(text: string): Promise<void> {
    await this.sees(text);
    this.tell(text, 'onPress', { nativeEvent: {}, stopPropagation() {} });
  }

  /** Types into the field with this placeholder. */
  fill = (placeholder: string, text: string) => this.tell(placeholder, 'onChangeText', text);

  /** What the client reported on its way, and what it drew that only a browser takes. */
  close(): string[] {
    this.view.unmount();
    return [...this.faults];
  }

  private tell(text: string, handler: string, event: unknown) {
    let part = this.find(text);
    // The text itself seldom carries the handler, so the search climbs to the nearest ancestor
    // that does.
    while (part && !part.props[handler]) part = part.parent ?? undefined;
    if (!part) throw this.surprise(`"${text}" has no ${handler}`);
    part.props[handler](event);
  }

  private surprise = (what: string) =>
    new Error([what, ...this.faults, `On the screen: ${this.texts().join(' | ')}`].join('\n'));

  private find(text: string): ReactTestInstance | undefined {
    // Only host elements, whose type is a string, are compared, as the components around them can
    // carry the same props. Children are joined because a text put together from 3 and " courses"
    // is held as two pieces.
    const isMeant = ({ type, props, children }: ReactTestInstance) =>
      typeof type === 'string' &&
      [props.accessibilityLabel, props.placeholder, children.join('')].includes(text);
    // The root can't be read while nothing is drawn. Of several matches the last in the tree is
    // taken.
    return this.view.toJSON() ? this.view.root.findAll(isMeant).at(-1) : undefined;
  }

  /**
   * An arrow function, since flatMap calls it without its object. Null parts, as before the first
   * drawing, give no texts.
   */
  private texts = (drawn: Drawn = this.view.toJSON()): string[] => {
    if (typeof drawn === 'string') return [drawn];
    return [drawn]
      .flat()
      .flatMap((part) => (part as { children?: Drawn[] })?.children ?? [])
      .flatMap(this.texts);
  };

  private check(drawn: Drawn, isInText: boolean): void {
    if (Array.isArray(drawn)) return drawn.forEach((part) => this.check(part, isInText));
    if (typeof drawn === 'string') {
      if (!isInText) this.faults.add(`"${drawn}" stands outside of any Text`);
      return;
    }
    if (!drawn) return;
    const style: object = StyleSheet.flatten(drawn.props.style) ?? {};
    for (const [name, value] of Object.entries(style)) this.checkStyle(name, value, drawn.type);
    // Once inside a Text, strings are allowed at any depth below it.
    this.check(drawn.children, isInText || drawn.type === 'Text');
  }

  private checkStyle(name: string, value: unknown, type: string) {
    if (value === undefined || value === null) return;
    const attribute = styleAttributes[name];
    // An entry of true takes any value; one with process must turn the value into something other
    // than undefined.
    const isKnown = attribute === true || (attribute && attribute.process?.(value) !== undefined);
    if (!isKnown) this.faults.add(`${type} has the style ${name}: ${JSON.stringify(value)}`);
  }
}
