import { block, unblock } from '@/platform/uiBlockers';

import { finishNavigationReadyPromise } from './gates';
import { navigateFromOutside } from './navigateFromOutside';

const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

it('navigates only once the container is ready and nothing covers the screens', async () => {
  const navigate = jest.fn();
  block('lock');
  void navigateFromOutside(navigate);
  await settle();
  finishNavigationReadyPromise();
  await settle();
  expect(navigate).not.toHaveBeenCalled();
  unblock('lock');
  await settle();
  expect(navigate).toHaveBeenCalledTimes(1);
});

it('waits again when the lock comes between the gate and the navigation', async () => {
  const navigate = jest.fn();
  finishNavigationReadyPromise();
  void navigateFromOutside(navigate);
  // The waits pass in this turn of the event loop; the lock closes the gate before the next.
  await Promise.resolve().then(() => block('lock'));
  await settle();
  expect(navigate).not.toHaveBeenCalled();
  unblock('lock');
  await settle();
  expect(navigate).toHaveBeenCalledTimes(1);
});
