import { renderHook } from '@testing-library/react-native';

import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { useQuestionChoices } from './useQuestionChoices';

const mockDealers = [{ code: '7', brands: [{ name: '302' }] }];
const mockCars = ['A', 'B', 'C'].map((vin) => ({ vin, brandId: 302 }));
const settled = { listed: 2, hasNextPage: false, isMainBrandLoading: false, mainBrandId: 0 };
const mockState = { ...settled };

jest.mock('@react-navigation/native', () => ({ useRoute: () => ({}) }));
jest.mock('@/features/dealers/queries', () => ({
  useExternalDealerPointsListQuery: () => ({ data: mockDealers }),
}));
jest.mock('@/features/cars/dealerSystem/queries', () => ({
  useLSClientInfoQuery: () => ({ data: { PersonalDealerPointId: 7 } }),
}));
jest.mock('@/features/cars/useCarsController', () => ({
  useCarsController: () => ({
    general: { cars: mockCars.slice(0, mockState.listed), areCarsLoading: false },
    lsCarsInfiniteQuery: { hasNextPage: mockState.hasNextPage, fetchStatus: 'fetching' },
  }),
}));
jest.mock('@/features/cars/lsCarQueries', () => ({
  useLSUserCarsQuery: () => ({
    data: { A: { BrandId: mockState.mainBrandId } },
    isLoading: mockState.isMainBrandLoading,
  }),
}));
jest.mock('@/features/stock/queries/dealershipQueries', () => ({
  useRudeDealershipsQuery: () => ({}),
  getCityNames: () => [],
}));
jest.mock('../appeals/queries', () => ({ useFeedbackDirectionsQuery: () => ({}) }));

it.each([
  [
    'that all cars share',
    undefined,
    { isMainBrandLoading: true },
    { isMainBrandLoading: false, mainBrandId: 302 },
  ],
  ['of a car on a later page', 'C', { hasNextPage: true }, { hasNextPage: false, listed: 3 }],
])('selects the personal dealer after the brand has loaded: the brand %s', async (_, vin, before, after) => {
  Object.assign(mockState, settled, before);
  const { result, rerender } = await renderHook(() => useQuestionChoices(vin));
  expect(result.current.brand).toBe(BrandConfigEnum.Arvel);

  Object.assign(mockState, after);
  await rerender(undefined);
  expect(result.current).toMatchObject({ brand: BrandConfigEnum.Lunaro, dealer: mockDealers[0] });
});
