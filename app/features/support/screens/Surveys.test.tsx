import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { localizedStrings } from '@/services/locale/localizedStrings';

import { Surveys } from './Surveys';

const mockListCars = jest.fn();
jest.mock('@/services/auth/useAuth', () => ({ useAuth: () => ({ isAuth: true }) }));
jest.mock('@/navigation/useAppNavigation', () => ({ useAppNavigation: () => ({}) }));
jest.mock('@/features/cars/dealerSystem/useIsAuthorizedLSQueryEnabled', () => ({
  useIsAuthorizedLSQueryEnabled: () => true,
}));
jest.mock('@/features/cars/checkCarAndCreate');
jest.mock('@/services/backend/registry/forms', () => ({
  SurveysApi: {
    customSurveyControllerGetOpen: async () => ({ data: [] }),
    customSurveyControllerGetClosed: async () => ({ data: { data: [] } }),
  },
}));
jest.mock('@/services/backend/registry/garage', () => ({
  GarageApi: { v1ServiceHistoryGet: async () => ({ data: [] }) },
}));
jest.mock('@/services/backend/registry/users', () => ({
  ExternalCarsApi: { externalCarsControllerFindManyFromLs: () => mockListCars() },
}));

const { carService, common } = localizedStrings;
const settle = () => act(() => jest.advanceTimersByTimeAsync(60_000));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows an error, not an empty list, if the cars failed to load', async () => {
  mockListCars.mockRejectedValue(new Error('Down'));
  await render(
    <QueryClientProvider client={new QueryClient({ defaultOptions: { queries: { retry: false } } })}>
      <Surveys />
    </QueryClientProvider>,
  );
  await settle();
  expect(screen.queryByText(common.nothingFound)).toBeNull();

  mockListCars.mockResolvedValue({
    data: { data: [{ vin: 'V', carId: 1, isOwner: true, hasSurveySSI: true }] },
  });
  await fireEvent.press(screen.getByText(common.tryAgain));
  await settle();
  expect(screen.getByText(carService.buyCarFeedbackAction)).toBeTruthy();
});
