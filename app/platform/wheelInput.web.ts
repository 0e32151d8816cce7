import type { ScrollView, ViewStyle } from 'react-native';

import type { WheelHand, WheelKey } from './wheelInput';

/** A mouse that moved less than this has clicked. */
const CLICK_DISTANCE = 4;
/** How far a released wheel runs on, in milliseconds of its last speed. */
const RUN_ON_MS = 180;
/** A trackpad sends many small steps; a mouse wheel turns one row with each notch. */
const WHEEL_STEP = 40;

const SNAP = 'y mandatory';
export const snapping = {
  list: { scrollSnapType: SNAP } as ViewStyle,
  row: { scrollSnapAlign: 'center' } as ViewStyle,
};

/** Turns the column by mouse drag and mouse wheel. */
export function listenToMouse(column: ScrollView | null, rowHeight: number, hand: WheelHand) {
  const node = column?.getScrollableNode() as HTMLElement | undefined;
  if (!node) return () => undefined;
  node.style.cursor = 'grab';
  node.style.userSelect = 'none';

  let start = 0;
  let last = { y: 0, time: 0 };
  let speed = 0;
  let isDown = false;
  let hasMoved = false;
  let wheelTravel = 0;

  const onMove = (event: PointerEvent) => {
    if (Math.abs(event.clientY - start) >= CLICK_DISTANCE && !hasMoved) {
      hasMoved = true;
      node.style.scrollSnapType = 'none';
    }
    if (!hasMoved) return;
    const distance = last.y - event.clientY;
    node.scrollTop += distance;
    speed = distance / Math.max(1, event.timeStamp - last.time);
    last = { y: event.clientY, time: event.timeStamp };
  };
  const onUp = (event: PointerEvent) => {
    window.removeEventListener('pointermove', onMove);
    window.removeEventListener('pointerup', onUp);
    isDown = false;
    hand.letGo();
    if (!hasMoved) return;
    const runOn = event.timeStamp - last.time < 50 ? speed * RUN_ON_MS : 0;
    hand.turnTo(Math.round((node.scrollTop + runOn) / rowHeight));
  };
  const onDown = (event: PointerEvent) => {
    if (event.pointerType !== 'mouse' || event.button) return;
    isDown = true;
    start = event.clientY;
    last = { y: start, time: event.timeStamp };
    speed = 0;
    hasMoved = false;
    hand.grab();
    window.addEventListener('pointermove', onMove);
    window.addEventListener('pointerup', onUp);
  };
  /** The click that ends a drag is not meant for the row under the mouse. */
  const onClick = (event: MouseEvent) => {
    if (hasMoved) event.stopPropagation();
    hasMoved = false;
  };
  const onWheel = (event: WheelEvent) => {
    event.preventDefault();
    wheelTravel += event.deltaY;
    if (Math.abs(wheelTravel) < WHEEL_STEP) return;
    hand.turnBy(Math.sign(wheelTravel));
    wheelTravel = 0;
  };
  /** Snapping waits until a released wheel has come to rest, or it would jump. */
  const onScrollEnd = () => {
    if (!isDown) node.style.scrollSnapType = SNAP;
  };

  node.addEventListener('pointerdown', onDown);
  node.addEventListener('click', onClick, true);
  node.addEventListener('wheel', onWheel, { passive: false });
  node.addEventListener('scrollend', onScrollEnd);
  return () => {
    window.removeEventListener('pointermove', onMove);
    window.removeEventListener('pointerup', onUp);
  };
}

const keys: Record<string, WheelKey> = {
  ArrowUp: 'up',
  ArrowDown: 'down',
  ArrowLeft: 'left',
  ArrowRight: 'right',
  Enter: 'enter',
};

/** Takes the wheel's keys before anything under it hears them. */
export function listenToKeys(press: (key: WheelKey) => void) {
  const onKey = (event: KeyboardEvent) => {
    const key = keys[event.key];
    const isForButton = key === 'enter' && document.activeElement !== document.body;
    if (!key || isForButton) return;
    event.preventDefault();
    event.stopPropagation();
    press(key);
  };
  window.addEventListener('keydown', onKey, true);
  return () => window.removeEventListener('keydown', onKey, true);
}
