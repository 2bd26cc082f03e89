import { block, unblock } from '@/platform/uiBlockers';

import { finishNavigationReadyPromise } from './gates';
import { navigateWhenUnblocked } from './navigateWhenUnblocked';

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

it('navigates only when the container is ready and nothing blocks the screens', async () => {
  const navigate = jest.fn();
  block('lock');
  void navigateWhenUnblocked(navigate);
  await settle();
  finishNavigationReadyPromise();
  await settle();
  expect(navigate).not.toHaveBeenCalled();
  unblock('lock');
  await settle();
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('waits again when the app is locked between the gate and the navigation', async () => {
  const navigate = jest.fn();
  finishNavigationReadyPromise();
  void navigateWhenUnblocked(navigate);
  // Lock the app after it was found unblocked, but before the navigation runs in the next task of the event loop.
  await Promise.resolve().then(() => block('lock'));
  await settle();
  expect(navigate).not.toHaveBeenCalled();
  unblock('lock');
  await settle();
  expect(navigate).toHaveBeenCalledTimes(1);
});
