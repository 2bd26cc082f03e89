import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { ZeltoTelematicsDriveSection } from './ZeltoTelematicsDriveSection';

jest.mock('../queries', () => ({ useZeltoTelematicsPermissionsQuery: () => ({}) }));
jest.mock('../schedules/driveQueries', () => ({
  useDrivePreparationsQuery: () => ({
    data: { drives: [{ startTime: 720, weekDays: [1], isEnabled: true }] },
  }),
}));
jest.mock('@/navigation/useAppNavigation', () => ({ useAppNavigation: () => ({}) }));

afterEach(() => jest.useRealTimers());

it('updates "Today" and "Tomorrow" after a night in the background', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  // A Sunday. The plan starts on Mondays.
  jest.useFakeTimers({ now: new Date(2025, 5, 1, 23) });
  render(<ZeltoTelematicsDriveSection />);
  screen.getByText(/^(Tomorrow|Завтра), /);

  jest.setSystemTime(new Date(2025, 5, 2, 7));
  const changeAppState = (state: 'background' | 'active') =>
    listen.mock.calls.forEach(([type, listener]) => type === 'change' && listener(state));
  act(() => ['background' as const, 'active' as const].forEach(changeAppState));
  screen.getByText(/^(Today|Сегодня), /);
});
