/*
 * Checks `withTabLock` against a mock of the Web Locks API, with fake timers that make minutes of
 * waiting pass at once. Each test first calls `openPage`, which installs the mock or leaves
 * `locks` undefined. `afterEach` then restores the real timers and navigator.
 */
import { withTabLock } from './index.web';

/** Mock of `navigator.locks`. */
function createLocks() {
  let last: Promise<unknown> = Promise.resolve();
  const request = (_: string, { signal }: { signal: AbortSignal }, work: () => Promise<unknown>) => {
    const aborted = new Promise<'aborted'>((resolve) =>
      signal.addEventListener('abort', () => resolve('aborted')),
    );
    // An abort counts only while the request waits. Once `last` has won the race, the work runs on
    // whatever the signal does.
    const turn = Promise.race([last.then(() => 'free'), aborted]).then((state) => {
      if (state === 'aborted') throw new Error('AbortError');
      return work();
    });
    // `allSettled` frees the lock after failed work too. The old `last` is included because an
    // aborted turn settles early, while the work before it may still hold the lock.
    last = Promise.allSettled([last, turn]);
    return turn;
  };
  return { request };
}

const originalNavigator = globalThis.navigator;

function openPage(locks?: object) {
  jest.useFakeTimers();
  Object.defineProperty(globalThis, 'navigator', { configurable: true, value: { locks } });
}

afterEach(() => {
  jest.useRealTimers();
  Object.defineProperty(globalThis, 'navigator', { configurable: true, value: originalNavigator });
});

test('runs the work of tabs one after the other, also when the first one fails', async () => {
  openPage(createLocks());
  let fail = () => {};
  const first = withTabLock(
    'work',
    () => new Promise((_, reject) => (fail = () => reject(new Error('Refused')))),
  );
  const work = jest.fn(async () => 'done');
  const second = withTabLock('work', work);
  await jest.advanceTimersByTimeAsync(1000);
  expect(work).not.toHaveBeenCalled();

  fail();
  await expect(first).rejects.toThrow('Refused');
  expect(await second).toBe('done');
  expect(work).toHaveBeenCalledTimes(1);
});

test('waits for the work of another tab, but not for ever', async () => {
  openPage(createLocks());
  // This work never settles, so the second call can only proceed by giving up its wait.
  void withTabLock('work', () => new Promise(() => {}));
  const work = jest.fn(async () => 'done');
  const second = withTabLock('work', work);
  // Renewing a session takes up to four requests of at most a minute each.
  await jest.advanceTimersByTimeAsync(4 * 60_000);
  expect(work).not.toHaveBeenCalled();
  // Five minutes in total: the wait has to end after the fourth minute and no later than the
  // fifth.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await second).toBe('done');
});

test('runs at once in a page without locks', async () => {
  openPage();
  expect(await withTabLock('work', async () => 'done')).toBe('done');
});
