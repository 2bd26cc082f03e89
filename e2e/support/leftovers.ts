import type { Page } from 'playwright-core';

/** A global of the page: ids of pending timers and animation frames. */
declare const waiting: Record<'timers' | 'intervals' | 'frames', Set<number>>;

/** Runs in the page before the app. */
function trackTimers() {
  const [timers, intervals, frames] = [new Set<number>(), new Set<number>(), new Set<number>()];
  const own = { setTimeout, setInterval, clearTimeout, requestAnimationFrame, cancelAnimationFrame };
  type Task = (...args: unknown[]) => void;
  const track =
    (start: unknown, ids: Set<number>, isOnce: boolean) =>
    (task: Task, ...rest: unknown[]) => {
      const run: Task = (...args) => {
        if (isOnce) ids.delete(id);
        task(...args);
      };
      const id = Reflect.apply(start as (...args: unknown[]) => number, window, [run, ...rest]);
      ids.add(id);
      return id;
    };
  const untrack =
    (stop: unknown, ...lists: Set<number>[]) =>
    (id: number) => {
      lists.forEach((ids) => ids.delete(id));
      Reflect.apply(stop as Task, window, [id]);
    };
  Object.assign(globalThis, {
    waiting: { timers, intervals, frames },
    setTimeout: track(own.setTimeout, timers, true),
    setInterval: track(own.setInterval, intervals, false),
    requestAnimationFrame: track(own.requestAnimationFrame, frames, true),
    clearTimeout: untrack(own.clearTimeout, timers, intervals),
    clearInterval: untrack(own.clearTimeout, timers, intervals),
    cancelAnimationFrame: untrack(own.cancelAnimationFrame, frames),
  });
}

/**
 * Runs in the page, with all its arrays or sets as `this`. Returns the largest growth of a list of functions since the
 * first call, because event emitters keep their listeners in such lists.
 */
function measureListenerLists(this: (unknown[] | Set<unknown>)[]) {
  const known = ((globalThis as { listSizes?: WeakMap<object, number> }).listSizes ??= new WeakMap());
  let longestGrowth = 0;
  for (const list of this) {
    const items = list instanceof Set && Object.getPrototypeOf(list) === Set.prototype ? [...list] : list;
    if (!Array.isArray(items) || typeof items.at(-1) !== 'function') continue;
    if (!known.has(list)) known.set(list, items.length);
    longestGrowth = Math.max(longestGrowth, items.length - known.get(list)!);
  }
  return longestGrowth;
}

/**
 * Finds memory leaks. Call it before the app is opened. The returned function counts what a screen may leave behind:
 * leaked players and maps increase `nodes`, leaked sockets and query observers increase timers and listeners.
 */
export async function watchLeftovers(page: Page) {
  await page.addInitScript(trackTimers);
  const session = await page.context().newCDPSession(page);
  const objectGroup = 'leftovers';

  const overAll = async (className: string, measure: (this: never) => number) => {
    const { result } = await session.send('Runtime.evaluate', {
      expression: `${className}.prototype`,
      objectGroup,
    });
    const { objects } = await session.send('Runtime.queryObjects', {
      prototypeObjectId: result.objectId!,
      objectGroup,
    });
    const measured = await session.send('Runtime.callFunctionOn', {
      objectId: objects.objectId!,
      functionDeclaration: String(measure),
    });
    await session.send('Runtime.releaseObjectGroup', { objectGroup });
    if (measured.exceptionDetails) throw new Error(measured.result.description);
    return measured.result.value as number;
  };

  return async (): Promise<Record<string, number>> => {
    // The console keeps logged objects in memory.
    await session.send('Runtime.discardConsoleEntries');
    const emitterListeners = Math.max(
      await overAll('Array', measureListenerLists),
      await overAll('Set', measureListenerLists),
    );
    // `Runtime.queryObjects` has already run the garbage collection.
    const { nodes, jsEventListeners } = await session.send('Memory.getDOMCounters');
    const timers = await page.evaluate(() =>
      Object.fromEntries(Object.entries(waiting).map(([kind, ids]) => [kind, ids.size])),
    );
    return { nodes, jsEventListeners, emitterListeners, ...timers };
  };
}
