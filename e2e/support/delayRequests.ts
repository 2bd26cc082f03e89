import type { Page, Request } from 'playwright-core';

/** Delays requests until the returned function is called. Later requests are not delayed. */
export async function delayRequests(
  page: Page,
  url: string,
  isDelayed: (request: Request) => boolean = () => true,
): Promise<() => void> {
  let letThrough!: () => void;
  const released = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route(url, async (route) => {
    if (isDelayed(route.request())) await released;
    await route.continue();
  });
  return letThrough;
}

/**
 * Sends requests at once, but delivers the responses, which are outdated by then, only after `letThrough` is called.
 * `fetched` resolves after the first response.
 */
export async function delayResponses(
  page: Page,
  url: string,
  isDelayed: (request: Request) => boolean = () => true,
) {
  let letThrough!: () => void;
  let reportFetch!: () => void;
  const released = new Promise<void>((resolve) => (letThrough = resolve));
  const fetched = new Promise<void>((resolve) => (reportFetch = resolve));
  await page.route(url, async (route) => {
    if (!isDelayed(route.request())) return route.continue();
    const response = await route.fetch();
    reportFetch();
    await released;
    return route.fulfill({ response });
  });
  return { letThrough, fetched };
}
