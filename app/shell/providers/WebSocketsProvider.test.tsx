/** @jest-environment node */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import axios from 'axios';
import type { ReactNode } from 'react';

import { type RunningSandbox, startSandbox } from '@sandbox/server';

// The gateway's URL is read when the app's modules load, so import them after the sandbox has started.
let mockSettings: Record<string, string> = {};
jest.mock('@/platform/network', () => ({ subscribeToNetwork: () => () => undefined }));
jest.mock('@/platform/buildConfig', () => ({ readBuildSetting: (name: string) => mockSettings[name] ?? '' }));

let sandbox: RunningSandbox;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0, quiet: true });
  mockSettings = sandbox.settings;
}, 60_000);
afterAll(() => sandbox.close());

test('a reconnect enters the held rooms again; a guest without rooms has no connection', async () => {
  const { WebSocketsProvider } = await import('./WebSocketsProvider');
  const { useWebSockets } = await import('@/services/realtime/useWebSockets');
  const { socket } = await import('@/services/realtime/socket');
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <WebSocketsProvider>{children}</WebSocketsProvider>
    </QueryClientProvider>
  );
  const { result, unmount } = renderHook(useWebSockets, { wrapper });
  const connections = async () =>
    (await axios.get<{ id: string; rooms: string[] }[]>(`${sandbox.url}/sandbox/gateway`)).data;

  expect(socket.active).toBe(false);
  act(() => result.current.enterRoom('car-paint-17'));
  await waitFor(async () =>
    expect(await connections()).toEqual([expect.objectContaining({ rooms: ['car-paint-17'] })]),
  );
  const [{ id } = { id: '' }] = await connections();

  await axios.post(`${sandbox.url}/sandbox/gateway/drop`);
  await waitFor(
    async () => {
      const [connection] = await connections();
      expect(connection?.rooms).toEqual(['car-paint-17']);
      expect(connection?.id).not.toBe(id);
    },
    { timeout: 10_000 },
  );

  act(() => result.current.leaveRoom('car-paint-17'));
  await waitFor(async () => expect(await connections()).toEqual([]));
  unmount();
  client.clear();
}, 30_000);
