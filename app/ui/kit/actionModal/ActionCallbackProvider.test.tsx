/*
 * Tests the dialog through its public entry, from the global request to the promise's answer. Time
 * is simulated, and opening is delayed on purpose, so requests can be caught while pending, open
 * or closing. Each request records its answer under its name in one mock, and the tests compare
 * the full list of calls to catch answers that are missing, early or doubled.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler, View } from 'react-native';

import { dismissOverlays } from '@/platform/overlayRegistry';
import { block, unblock } from '@/platform/uiBlockers';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { queryClient } from '@/services/query/queryClient';

import { ActionCallbackProvider } from './ActionCallbackProvider';
import type { ActionModalOptions } from './actionModalTypes';
import { showActionModalGlobal } from './showActionModalGlobal';

// Simulates a busy device: the dialog opens some time after the request.
jest.mock('@/ui/kit/overlays/whenIdle', () => ({
  // The 150 ms leave a gap between request and opening, which the test with a request still to
  // open depends on.
  whenIdle: (task: () => void) => setTimeout(task, 150),
}));

/**
 * Has to cover the 150 ms delay together with the animation. `wait` passes it in 20 steps of 50
 * ms.
 */
const SLIDE = 1000;
const wait = async () => {
  // React renders only at the end of each `act`, so advance in small steps.
  for (let time = 0; time < SLIDE; time += 50) await act(() => jest.advanceTimersByTimeAsync(50));
};
/**
 * Called with the name and the result once a request resolves.
 */
const answers = jest.fn();
/**
 * The spy still calls the real method. It gives the tests access to the handler registered last,
 * which they call to imitate the back button.
 */
const onBack = jest.spyOn(BackHandler, 'addEventListener');

/**
 * Deliberately not awaited: the promise settles only after the dialog has closed, so a test that
 * awaited it here would hang.
 */
const request = (name: string, options: ActionModalOptions = {}) =>
  void showActionModalGlobal({ title: name, ...options }).then((result) => answers(name, result));

const ask = async (name: string, options?: ActionModalOptions) => {
  request(name, options);
  await wait();
};

beforeEach(() => {
  jest.useFakeTimers();
  answers.mockClear();
});
// Overlays and the lock live in modules, outside the rendered tree, and would carry over into the
// next test. They are reset while the fake timers are still active.
afterEach(() => {
  act(() => {
    dismissOverlays();
    unblock('lock');
  });
  jest.useRealTimers();
});

// No provider exists during the first wait, so the request has to be kept until one is mounted.
it('shows a dialog that was requested before the provider was mounted', async () => {
  await ask('early');
  render(<ActionCallbackProvider />);
  await wait();
  expect(screen.getByText('early')).toBeTruthy();
});

describe('a mounted dialog', () => {
  beforeEach(() => {
    render(
      <QueryClientProvider client={queryClient}>
        <ActionCallbackProvider>
          <View />
        </ActionCallbackProvider>
      </QueryClientProvider>,
    );
  });

  // The ways of closing are functions because the buttons can be found only after the dialog has
  // opened.
  it.each([
    ['its main button', () => fireEvent.press(screen.getByRole('button', { name: 'Yes' })), { ok: true }],
    ['its cancel button', () => fireEvent.press(screen.getByRole('button', { name: 'No' })), { ok: false }],
    ['the backdrop', () => fireEvent.press(screen.getByLabelText('Hide')), { ok: false }],
    ['the back button', () => onBack.mock.lastCall?.[1]({} as never), { ok: false }],
  ])('resolves when %s has closed it', async (_, close, result) => {
    const onResolve = jest.fn();
    await ask('question', { buttonText: 'Yes', cancelText: 'No', onResolve });
    act(close);
    // Closing has only begun here. The answer is due after the sheet has slid out.
    expect(answers).not.toHaveBeenCalled();
    await wait();
    // Comparing the whole list also proves that there was exactly one answer.
    expect(answers.mock.calls).toEqual([['question', result]]);
    expect(onResolve.mock.calls).toEqual([[result]]);
    expect(screen.queryByText('question')).toBeNull();
  });

  it('resolves a replaced request at once, and the new one when it is closed', async () => {
    await ask('first');
    await ask('second', { buttonText: 'Yes' });
    // The second dialog is still open here, so the only answer belongs to the request it replaced.
    expect(answers.mock.calls).toEqual([['first', { ok: false }]]);
    fireEvent.press(screen.getByRole('button', { name: 'Yes' }));
    await wait();
    expect(answers).toHaveBeenLastCalledWith('second', { ok: true });
  });

  // The pauses spread the second request over the closing of the first dialog, from its very start
  // to a later moment.
  it.each([0, 100, 200, 300, 400])(
    'shows a dialog requested %d ms after the previous one was confirmed',
    async (pause) => {
      await ask('first', {
        disableKeyboardAwareScrollView: true,
        buttonText: 'Next',
        // `onClose` runs on the press of the main button, so the pause is counted from there. In
        // the longest case the second dialog opens after about 400 + 150 = 550 ms, within the 1000
        // ms of the following `wait`.
        onClose: () => setTimeout(() => request('second', { buttonText: 'Done' }), pause),
      });
      // Only a sheet with a height has a closing animation.
      fireEvent(screen.getByText('first'), 'layout', { nativeEvent: { layout: { height: 400 } } });
      await wait();
      fireEvent.press(screen.getByRole('button', { name: 'Next' }));
      await wait();
      // The second request must neither turn the first answer into a dismissal nor be swallowed by
      // the closing sheet.
      expect(answers.mock.calls).toEqual([['first', { ok: true }]]);
      fireEvent.press(screen.getByRole('button', { name: 'Done' }));
      await wait();
      expect(answers).toHaveBeenLastCalledWith('second', { ok: true });
    },
  );

  // Advancing by 0 ms lets pending promises run but leaves the simulated 150 ms unfinished, so the
  // second case is locked before its dialog opens.
  it.each([
    ['an open request', wait],
    ['a request that is still to open', () => act(() => jest.advanceTimersByTimeAsync(0))],
  ])('closes %s when the app is locked, and resolves it at once', async (_, waitForDialog) => {
    request('question', { buttonText: 'Yes' });
    await waitForDialog();
    await act(async () => block('lock'));
    // No time has been advanced since the lock, so this answer did not wait for an animation.
    expect(answers.mock.calls).toEqual([['question', { ok: false }]]);
    // Gives a request that was still to open the time to appear, which it must not do.
    await wait();
    expect(screen.queryByText('question')).toBeNull();
  });

  // Both requests are made while locked. Only the one with `isAboveLock` opens, and the other
  // stays unanswered until after the unlock.
  it("delays requests until the unlock, but shows the lock's own dialogs", async () => {
    act(() => block('lock'));
    await ask('wrong PIN', { isAboveLock: true, buttonText: 'Again' });
    await ask('late');
    expect(screen.queryByText('late')).toBeNull();
    fireEvent.press(screen.getByRole('button', { name: 'Again' }));
    await wait();
    act(() => unblock('lock'));
    await wait();
    expect(screen.getByText('late')).toBeTruthy();
    // "late" is open by now but has no answer, as nobody has closed it.
    expect(answers.mock.calls).toEqual([['wrong PIN', { ok: true }]]);
  });

  // A plain object is not a valid React child, so each case throws while rendering: in the default
  // content, in custom content within the sheet, and in custom content that brings its own frame.
  it.each<[string, ActionModalOptions]>([
    ['text', { text: {} as string }],
    ['custom content', { render: () => ({}) as never }],
    ['content of its own frame', { isModal: false, render: () => ({}) as never }],
  ])('shows an error for %s that fails to render, and can be closed', async (_, options) => {
    // The error is expected, so both logs are silenced.
    jest.spyOn(aLogger, 'error').mockReturnValue(undefined);
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    await ask('odd', options);
    // A regular expression, because the title may be only a part of the displayed text.
    expect(screen.getByText(new RegExp(localizedStrings.request.error.title))).toBeTruthy();
    fireEvent.press(screen.getByLabelText('Hide'));
    await wait();
    expect(answers.mock.calls).toEqual([['odd', { ok: false }]]);
    // A failure must not stick: the next request has to render normally.
    await ask('sound');
    expect(screen.getByText('sound')).toBeTruthy();
  });

  it('resolves with the choice in custom content at once, and only once', async () => {
    let choose: ((type: string) => void) | undefined;
    await ask('menu', {
      // Renders nothing and only keeps the callback, so the choice can be made from outside.
      render: ({ handleModalHide }) => {
        choose = handleModalHide;
        return null;
      },
    });
    await act(async () => choose?.('edit'));
    await wait();
    // The wait before this check leaves time for a second answer, which would show up in the list.
    expect(answers.mock.calls).toEqual([['menu', { ok: false, type: 'edit' }]]);
  });
});
