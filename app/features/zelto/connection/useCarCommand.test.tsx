import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { changeToasts } from '@/ui/kit/toasts/changeToasts';
import type { Toast, ToastDispatchAction } from '@/ui/kit/toasts/toastTypes';
import { ToastsDispatchContext } from '@/ui/kit/toasts/useToastsDispatch';

import { useCarCommand } from './useCarCommand';

let mockVin: string;
jest.mock('./useZeltoTelematicsInfo', () => ({ useZeltoTelematicsInfo: () => ({ activeVIN: mockVin }) }));
jest.mock('./callCar', () => ({ callCar: (_: unknown, operation: () => unknown) => operation() }));

test('the success of one car does not replace the progress toast of another', async () => {
  let toasts: readonly Toast[] = [];
  const dispatch = (action: ToastDispatchAction) => void (toasts = changeToasts(toasts, action));
  const client = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const wrapper = ({ children }: PropsWithChildren) => (
    <QueryClientProvider client={client}>
      <ToastsDispatchContext value={dispatch}>{children}</ToastsDispatchContext>
    </QueryClientProvider>
  );
  const start = (vin: string) => {
    mockVin = vin;
    const { result } = renderHook(useCarCommand, { wrapper });
    let respond!: (result: object) => void;
    const isDone = result.current(() => new Promise((resolve) => (respond = resolve)), {
      toastId: 'engine',
      process: `${vin} starts`,
      success: `${vin} runs`,
    });
    return () => {
      respond({ vehicleState: { vin } });
      return isDone;
    };
  };

  const respondToFirst = start('A');
  start('B');
  await respondToFirst();
  expect(toasts.map(({ message }) => message).sort()).toEqual(['A runs', 'B starts']);
});
