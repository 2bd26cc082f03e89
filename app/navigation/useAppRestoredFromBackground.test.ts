import { renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { useAppRestoredFromBackground } from './useAppRestoredFromBackground';

it('tells of real comings and goings, by the handlers of the last draw', () => {
  const subscribe = jest.spyOn(AppState, 'addEventListener');
  const calls: string[] = [];
  const { rerender } = renderHook(
    ({ draw }: { draw: number }) =>
      useAppRestoredFromBackground(
        () => calls.push(`front ${draw}`),
        () => calls.push(`away ${draw}`),
      ),
    { initialProps: { draw: 1 } },
  );
  const change = subscribe.mock.lastCall![1];

  // A start in the background is no return.
  change('active');
  change('inactive');
  change('background');
  rerender({ draw: 2 });
  change('active');
  expect(calls).toEqual(['away 1', 'front 2']);
  expect(subscribe).toHaveBeenCalledTimes(1);
});
