import type { Page } from 'playwright-core';

/** Of the page: ids of the timers and frames that are still to come. */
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

/** Runs in the page, over all its arrays or sets: by how many functions one of them has grown since it was first seen. */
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
 * To be called before the app is opened. Gives the count of what a screen may leave behind. Players and maps show
 * among the nodes, sockets and query observers by their timers and listeners.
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
    // What has been logged is kept alive for the console.
    await session.send('Runtime.discardConsoleEntries');
    const emitterListeners = Math.max(
      await overAll('Array', measureListenerLists),
      await overAll('Set', measureListenerLists),
    );
    // Asking for objects has collected the garbage.
    const { nodes, jsEventListeners } = await session.send('Memory.getDOMCounters');
    const timers = await page.evaluate(() =>
      Object.fromEntries(Object.entries(waiting).map(([kind, ids]) => [kind, ids.size])),
    );
    return { nodes, jsEventListeners, emitterListeners, ...timers };
  };
}
