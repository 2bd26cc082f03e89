/*
 * Runs `takeTurn` against a small imitation of the browser's lock manager. Fake timers let the
 * tests pass through long waits at once, and each test installs its own `navigator`, which is
 * restored afterwards.
 */
import { takeTurn } from './index.web';

/** What a browser does for its tabs. */
function createLocks() {
  // The end of the queue: it settles when all earlier requests are done.
  let last: Promise<unknown> = Promise.resolve();
  const request = (_: string, { signal }: { signal: AbortSignal }, work: () => Promise<unknown>) => {
    const aborted = new Promise<'aborted'>((resolve) =>
      signal.addEventListener('abort', () => resolve('aborted')),
    );
    // Whichever comes first decides. An abort after the work has begun changes nothing, because
    // the race is already settled.
    const turn = Promise.race([last.then(() => 'free'), aborted]).then((state) => {
      if (state === 'aborted') throw new Error('AbortError');
      return work();
    });
    // Also waits for the earlier turns, so that an aborted request does not let the next one
    // overtake the holder.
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

test('one tab works after the other, also when the first one fails', async () => {
  openPage(createLocks());
  // Replaced once the first work has started, so it may be called only after the timers have
  // advanced.
  let fail = () => {};
  const first = takeTurn(
    'work',
    () => new Promise((_, reject) => (fail = () => reject(new Error('Refused')))),
  );
  const work = jest.fn(async () => 'done');
  const second = takeTurn('work', work);
  await jest.advanceTimersByTimeAsync(1000);
  expect(work).not.toHaveBeenCalled();

  fail();
  await expect(first).rejects.toThrow('Refused');
  expect(await second).toBe('done');
  expect(work).toHaveBeenCalledTimes(1);
});

test('a tab that has fallen asleep in its turn holds up no other for longer than 30 s', async () => {
  const locks = createLocks();
  openPage(locks);
  // Takes the lock directly and never releases it. Its signal is never aborted either.
  void locks.request('work', new AbortController(), () => new Promise(() => {}));
  const second = takeTurn('work', async () => 'done');
  await jest.advanceTimersByTimeAsync(30_000);
  expect(await second).toBe('done');
});

test('work that does not end gives its turn away after 30 s', async () => {
  openPage(createLocks());
  void takeTurn('work', () => new Promise(() => {}));
  // The second call comes at 29 s and waits only 1 s, so the limit must count from the start of
  // the first turn.
  await jest.advanceTimersByTimeAsync(29_000);
  const second = takeTurn('work', async () => 'done');
  await jest.advanceTimersByTimeAsync(1000);
  expect(await second).toBe('done');
});

test('a page without locks works at once', async () => {
  openPage();
  expect(await takeTurn('work', async () => 'done')).toBe('done');
});
