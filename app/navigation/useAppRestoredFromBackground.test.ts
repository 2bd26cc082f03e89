/*
 * Calls the callback registered with `AppState` by hand, so the test decides which state comes
 * when.
 */
import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useAppRestoredFromBackground } from './useAppRestoredFromBackground';

it('reports changes between foreground and background to the handlers of the last render', () => {
  const subscribe = jest.spyOn(AppState, 'addEventListener');
  const calls: string[] = [];
  const { rerender } = renderHook(
    ({ render }: { render: number }) =>
      useAppRestoredFromBackground(
        () => calls.push(`front ${render}`),
        () => calls.push(`away ${render}`),
      ),
    { initialProps: { render: 1 } },
  );
  const change = subscribe.mock.lastCall![1];

  // The app was started in the background, so this is no return.
  change('active');
  // 'inactive' already counts as leaving, so 'away 1' comes here and the 'background' after it
  // adds nothing.
  change('inactive');
  change('background');
  rerender({ render: 2 });
  change('active');
  expect(calls).toEqual(['away 1', 'front 2']);
  // The new render's handlers are reached through the first subscription.
  expect(subscribe).toHaveBeenCalledTimes(1);
});
