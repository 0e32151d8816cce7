/*
 * Lets a finger or the mouse drag the child down to ask for a refresh. The listeners follow one
 * drag at a time in `start` and `pulled` and write the sheet's transform straight into the
 * element, while React state holds only the stage that the header shows. Letting go slides the
 * sheet back and, if it was pulled far enough, calls onRefresh; the `refreshing` prop then decides
 * whether the sheet stays open at the header's height.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type RefreshControlProps, type ViewProps } from 'react-native';

import type { PullHeader, PullState } from './RefreshControl';
import { swallowClick } from './swallowClick';

type Props = Pick<RefreshControlProps, 'enabled' | 'refreshing' | 'onRefresh'> &
  PullHeader &
  ViewProps;

const MIN_DRAG = 8;
/** The content follows at half the finger's way, as if held by a spring. */
const RESISTANCE = 0.5;

/** Pull-to-refresh by touch or mouse: the scroll view comes as the child and is dragged down. */
export function RefreshControl({
  enabled = true,
  refreshing,
  onRefresh,
  headerHeight = 64,
  renderHeader,
  style,
  children,
}: Props) {
  const frame = useRef<View>(null);
  const sheet = useRef<View>(null);
  // Holds the newest handler, so that the listeners needn't be taken off and put on again, perhaps
  // in the middle of a drag, when a redraw brings another function.
  const refresh = useRef(onRefresh);
  const [state, setState] = useState<PullState>(0);

  useEffect(() => {
    refresh.current = onRefresh;
  });

  const shown = refreshing ? 2 : state;
  useEffect(() => {
    move(sheet.current, refreshing ? headerHeight : 0, true);
  }, [refreshing, headerHeight]);

  useEffect(() => {
    if (!enabled) return undefined;
    const area = frame.current as unknown as HTMLElement;
    let start: { x: number; y: number } | undefined;
    // Stays 0 until the drag counts as a pull and is at least 1 from then on, so it serves as the
    // flag, too.
    let pulled = 0;

    const onStart = (event: TouchEvent | MouseEvent) => {
      const isSecondary = 'button' in event && event.button !== 0;
      start = !isSecondary && isAtTop(event.target, area) ? placeOf(event) : undefined;
      pulled = 0;
    };
    const onMove = (event: TouchEvent | MouseEvent) => {
      if (!start) return;
      const { x, y } = placeOf(event);
      const way = y - start.y;
      if (!pulled) {
        const isPull = way > MIN_DRAG && way > Math.abs(x - start.x);
        if (Math.abs(way) > MIN_DRAG && !isPull) start = undefined; // scrolls the list instead
        if (!isPull) return;
      }
      event.preventDefault(); // neither scrolls the page nor marks text
      // With a header of 64 the finger must go 136 pixels: (136 - 8) * 0.5 = 64. The lower bound
      // of 1 keeps the drag a pull when the finger goes back above its start.
      pulled = Math.max(1, (way - MIN_DRAG) * RESISTANCE);
      move(sheet.current, pulled, false);
      setState(pulled >= headerHeight ? 1 : 0);
    };
    const onEnd = (event: TouchEvent | MouseEvent) => {
      if (start && pulled) {
        move(sheet.current, 0, true);
        setState(0);
        // A click can follow the release of the mouse and would press whatever was dragged.
        if (event.type === 'mouseup') swallowClick();
        if (pulled >= headerHeight) refresh.current?.();
      }
      start = undefined;
      pulled = 0;
    };

    const listeners = [
      [area, 'touchstart', onStart],
      [area, 'touchmove', onMove],
      [area, 'touchend', onEnd],
      [area, 'touchcancel', onEnd],
      [area, 'mousedown', onStart],
      [area, 'dragstart', (event: Event) => event.preventDefault()],
      [window, 'mousemove', onMove],
      [window, 'mouseup', onEnd],
    ] as unknown as [EventTarget, string, EventListener][];
    // The mouse is followed on the window, so that a drag also goes on and ends outside the frame.
    // Without `passive: false` the browser may ignore preventDefault in touchmove and scroll.
    listeners.forEach(([target, name, hear]) =>
      target.addEventListener(name, hear, { passive: false }),
    );
    return () =>
      listeners.forEach(([target, name, hear]) => target.removeEventListener(name, hear));
  }, [enabled, headerHeight]);

  return (
    <View ref={frame} style={[style, styles.frame]}>
      <View ref={sheet} style={styles.sheet}>
        <View style={[styles.header, { top: -headerHeight, height: headerHeight }]}>
          {renderHeader?.(shown)}
        </View>
        {children}
      </View>
    </View>
  );
}

/** Whether nothing between the touched place and the list's frame is scrolled down. */
function isAtTop(target: EventTarget | null, frame: HTMLElement): boolean {
  for (let place = target as HTMLElement | null; place && place !== frame;) {
    if (place.scrollTop > 0) return false;
    place = place.parentElement;
  }
  return true;
}

function placeOf(event: TouchEvent | MouseEvent) {
  // Needs a finger on the screen: at touchend the list of touches can be empty, so only the start
  // and the moves ask for a place.
  const { clientX, clientY } = 'touches' in event ? event.touches[0] : event;
  return { x: clientX, y: clientY };
}

function move(sheet: View | null, distance: number, isSmooth: boolean) {
  if (!sheet) return;
  const { style } = sheet as unknown as HTMLElement;
  style.transition = isSmooth ? 'transform 250ms ease-out' : '';
  style.transform = distance ? `translateY(${distance}px)` : '';
}

/**
 * The header stands just above the sheet's upper edge, where the frame's hidden overflow conceals
 * it until the sheet moves down.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  sheet: { flex: 1 },
  header: { position: 'absolute', left: 0, right: 0 },
});
