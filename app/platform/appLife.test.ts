/*
 * Loads the phone's `appLife` over a mock back-key system and checks that its handler is asked
 * first although a library subscribes later. The mock keeps subscriptions in order, so the test
 * sees the effect of `appLife` subscribing again after each newcomer.
 */
import type * as PhoneLife from './appLife';

type Handler = () => boolean;

/** Keeps and asks subscriptions as the phone's toolkit does: the newest first. */
const mockSystem = {
  handlers: [] as Handler[],
  press: () => [...mockSystem.handlers].reverse().some((handler) => handler()),
  // Names `mockSystem` instead of `this`, because `appLife` calls this function detached from its
  // object.
  addEventListener: (_name: string, handler: Handler) => {
    mockSystem.handlers.push(handler);
    return { remove: () => mockSystem.handlers.splice(mockSystem.handlers.indexOf(handler), 1) };
  },
};
// The tests are built with the browser's toolkit.
jest.mock('react-native-web/dist/exports/BackHandler', () => ({
  __esModule: true,
  default: mockSystem,
}));

it('asks the app before any library, whoever has subscribed last', () => {
  // The full file name picks the phone's file over `appLife.web.ts`.
  const { onBackPress } = jest.requireActual<typeof PhoneLife>('./appLife.ts');
  const asked: string[] = [];
  let locked = false;
  onBackPress(() => {
    asked.push('app');
    return locked;
  });
  const library = mockSystem.addEventListener('hardwareBackPress', () => {
    asked.push('library');
    return true;
  });
  mockSystem.press();
  locked = true;
  mockSystem.press();
  library.remove();
  locked = false;
  expect(mockSystem.press()).toBe(false);
  expect(asked).toEqual(['app', 'library', 'app', 'app']);
});
