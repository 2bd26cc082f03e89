import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { DataPolicyTypeEnum } from '@/api/users/enumerations';
import { PersonalDataPolicyApi } from '@/services/backend/registry/users';
import { queryConfig } from '@/services/query/queryClient';

import { PolicyConfirmation } from './PolicyConfirmation';

const mockNavigation = { goBack: jest.fn(), dispatch: jest.fn(), navigate: jest.fn() };
jest.mock('@/navigation/useAppNavigation', () => ({
  useAppNavigation: () => mockNavigation,
  useRouteParams: () => undefined,
}));
jest.mock('../useStayInPlace', () => ({ useStayInPlace: () => () => undefined }));
jest.mock('@/services/backend/registry/users', () => ({
  PersonalDataPolicyApi: {
    dataPolicyControllerFindMany: jest.fn(),
    dataPolicyControllerSaveHistory: jest.fn(),
  },
}));

const { dataPolicyControllerFindMany: findMany, dataPolicyControllerSaveHistory: save } =
  jest.mocked(PersonalDataPolicyApi);
const answer = (...policyIds: string[]) =>
  ({ data: policyIds.map((policyId) => ({ policyId, type: DataPolicyTypeEnum.Privacy })) }) as never;

test('a list that cannot be had is only asked for again; an empty one ends the screen', async () => {
  findMany.mockRejectedValueOnce(new Error('refused'));
  const queries = { ...queryConfig.queries, retry: false, gcTime: Infinity };
  const client = new QueryClient({ defaultOptions: { queries, mutations: { gcTime: Infinity } } });
  render(
    <QueryClientProvider client={client}>
      <PolicyConfirmation />
    </QueryClientProvider>,
  );
  const retry = await screen.findByRole('button', { name: /Try again|Попробовать/ });
  findMany.mockResolvedValue(answer());
  fireEvent.press(retry);
  const accept = await screen.findByRole('button', { name: /To accept|Принять/ });
  expect(mockNavigation.goBack).not.toHaveBeenCalled();

  fireEvent.press(accept);
  await waitFor(() => expect(mockNavigation.goBack).toHaveBeenCalledTimes(1));
  expect(save).not.toHaveBeenCalled();
});
