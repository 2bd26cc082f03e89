import type { Page, Request } from 'playwright-core';

/** Keeps requests from the backend until the returned function lets them, and all that follow, through. */
export async function delayRequests(
  page: Page,
  url: string,
  isMeant: (request: Request) => boolean = () => true,
): Promise<() => void> {
  let letThrough!: () => void;
  const isDue = new Promise<void>((resolve) => (letThrough = resolve));
  await page.route(url, async (route) => {
    if (isMeant(route.request())) await isDue;
    await route.continue();
  });
  return letThrough;
}

/**
 * Fetches at once, but delivers the responses, outdated by then, only when `letThrough` is called. `fetched` resolves
 * with the first response.
 */
export async function delayResponses(page: Page, url: string) {
  let letThrough!: () => void;
  let reportFetch!: () => void;
  const isDue = new Promise<void>((resolve) => (letThrough = resolve));
  const fetched = new Promise<void>((resolve) => (reportFetch = resolve));
  await page.route(url, async (route) => {
    const response = await route.fetch();
    reportFetch();
    await isDue;
    await route.fulfill({ response });
  });
  return { letThrough, fetched };
}
