import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { userLeftListeners } from '@/services/auth/sessionListeners';
import { socket } from '@/services/realtime/socket';

import { getTelematicsCommandTopic } from '../../live/topics';
import { TelematicsCommandsEnum } from '../TelematicsCommandsEnum';
import { useZavozTelematicsCommandsController } from './useZavozTelematicsCommandsController';
import { ZavozTelematicsCommandsControllerProvider } from './ZavozTelematicsCommandsControllerProvider';

jest.mock('@/services/auth/useAuth', () => ({ useAuth: () => ({ isAuth: true }) }));
jest.mock('../../live/useUnits', () => ({ useUnits: () => [] }));
jest.mock('./useFreshPositions');

test('stops following commands when another user signs in without a sign-out', async () => {
  const client = new QueryClient();
  jest.spyOn(client, 'fetchQuery').mockResolvedValue({ result: 'SENT' });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <ZavozTelematicsCommandsControllerProvider>{children}</ZavozTelematicsCommandsControllerProvider>
    </QueryClientProvider>
  );
  const { result } = renderHook(useZavozTelematicsCommandsController, { wrapper });
  const isFollowed = () => socket.hasListeners(getTelematicsCommandTopic('7'));

  result.current.registerActiveCommand({ id: '7', unitId: '1', command: TelematicsCommandsEnum.Position });
  expect(isFollowed()).toBe(true);

  await act(async () => userLeftListeners.notify());
  expect(isFollowed()).toBe(false);
});
