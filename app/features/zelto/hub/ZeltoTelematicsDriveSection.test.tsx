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

it('knows after a night in the background that tomorrow has come', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  // A Sunday.
  jest.useFakeTimers({ now: new Date(2025, 5, 1, 23) });
  render(<ZeltoTelematicsDriveSection />);
  screen.getByText(/^(Tomorrow|Завтра), /);

  jest.setSystemTime(new Date(2025, 5, 2, 7));
  const turn = (state: 'background' | 'active') =>
    listen.mock.calls.forEach(([type, hear]) => type === 'change' && hear(state));
  act(() => ['background' as const, 'active' as const].forEach(turn));
  screen.getByText(/^(Today|Сегодня), /);
});
