import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Platform } from 'react-native';

import { block, unblock } from '@/platform/uiBlockers';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { ToastsDispatchContext } from '@/ui/kit/toasts/useToastsDispatch';

import { ButtonWithSafePress } from './ButtonWithSafePress';

const WIDTH = 300;
const HEIGHT = 56;
const ON_BUTTON = { pageX: 150, pageY: 50 };
const BESIDE_IT = { pageX: 150, pageY: HEIGHT + 4 };

const onSafePress = jest.fn();
const showToast = jest.fn();
/** Without it, a browser may click on what is behind a dialog that the command has closed. */
const preventClick = jest.fn();
const button = ({ disabled = false, isFaded = false } = {}) => (
  <ToastsDispatchContext.Provider value={showToast}>
    <ButtonWithSafePress
      accessibilityLabel="Start"
      layoutStyle={{ width: WIDTH, height: HEIGHT }}
      disabled={disabled}
      pointerEvents={isFaded ? 'none' : undefined}
      onSafePress={onSafePress}
    />
  </ToastsDispatchContext.Provider>
);
const currentTarget = {
  measure: (report: (...frame: number[]) => void) => report(0, 0, WIDTH, HEIGHT, 0, 0),
  getBoundingClientRect: () => ({ left: 0, right: WIDTH, top: 0, bottom: HEIGHT }),
};
const send = (name: string, nativeEvent: object = ON_BUTTON) =>
  fireEvent(screen.getByLabelText('Start'), name, {
    nativeEvent,
    currentTarget,
    persist: () => undefined,
    preventDefault: preventClick,
  });
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(button());
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const rerender = (props: Parameters<typeof button>[0]) => () => screen.rerender(button(props));
const interruptions: [string, interrupt: () => void, restore: () => void][] = [
  ['the lock', () => block('lock'), () => unblock('lock')],
  ['disabling', rerender({ disabled: true }), rerender({})],
  ['the button fading away', rerender({ isFaded: true }), rerender({})],
];

it.each([
  { time: 999, ending: ['responderRelease'], commands: 0 },
  { time: 1000, ending: ['responderRelease'], commands: 1 },
  { time: 5000, ending: ['responderRelease'], commands: 1 },
  { time: 1500, ending: ['responderMove', 'responderRelease'], at: BESIDE_IT, commands: 0 },
  { time: 1500, ending: ['responderTerminate'], commands: 0 },
])('on the phone, $time ms and then $ending: $commands commands', ({ time, ending, at, commands }) => {
  send('responderGrant');
  wait(time);
  expect(onSafePress).not.toHaveBeenCalled();
  ending.forEach((name) => send(name, at));
  wait(500);
  expect(onSafePress).toHaveBeenCalledTimes(commands);
});

it.each(interruptions)('%s ends the hold', (_, interrupt, restore) => {
  for (const time of [500, 1500]) {
    send('responderGrant');
    wait(time);
    act(interrupt);
    act(restore);
    wait(1500);
    send('responderRelease');
  }
  wait(500);
  expect(onSafePress).not.toHaveBeenCalled();
});

it('does nothing when another screen has covered the button', () => {
  const isFocused = jest.fn(() => true);
  const navigation = { isFocused } as unknown as ComponentProps<typeof NavigationContext.Provider>['value'];
  render(<NavigationContext value={navigation}>{button()}</NavigationContext>);
  for (const isInFront of [false, true]) {
    send('responderGrant');
    wait(1500);
    isFocused.mockReturnValue(isInFront);
    send('responderRelease');
    wait(500);
    expect(onSafePress).toHaveBeenCalledTimes(isInFront ? 1 : 0);
  }
});

it.each([
  { type: 'touchend', commands: 1 },
  { type: 'mouseup', commands: 1 },
  { type: 'touchend', time: 999, commands: 0 },
  { type: 'touchend', at: BESIDE_IT, commands: 0 },
  { type: 'touchcancel', commands: 0 },
  { type: 'scroll', commands: 0 },
  { type: 'contextmenu', commands: 0 },
  { type: 'keyup', key: 'Enter', commands: 1 },
  { type: 'keyup', key: 'Enter', time: 999, commands: 0 },
  { type: 'keyup', key: 'Enter', isBlurred: true, commands: 0 },
])(
  'in a browser, a hold that ends like %j',
  ({ type, time = 1000, at = ON_BUTTON, key, isBlurred, commands }) => {
    jest.replaceProperty(Platform, 'OS', 'web');
    screen.rerender(button());
    send('pressIn', key ? { key } : ON_BUTTON);
    wait(time);
    if (!key) send('pressMove', at);
    if (isBlurred) send('blur');
    send('pressOut', { type, ...at });
    wait(500);
    expect(onSafePress).toHaveBeenCalledTimes(commands);
    expect(preventClick).toHaveBeenCalledTimes(commands);
  },
);

it('a tap shows that the button must be held', () => {
  send('responderGrant');
  send('responderRelease');
  wait(500);
  expect(showToast.mock.calls).toEqual([
    [
      expect.objectContaining({
        message: localizedStrings.screenReader.holdToConfirm,
        isAutoDismissible: true,
      }),
    ],
  ]);
});
