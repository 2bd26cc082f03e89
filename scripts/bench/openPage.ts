import type { Browser } from 'playwright-core';

const CPU_SLOWDOWN = 4;

export type PageSetup = { settings?: Record<string, string>; store?: Record<string, string> };

/** An empty page at phone size, in a context of its own, whose scripts run as on a slow phone. */
export async function openPage(browser: Browser, { settings, store = {} }: PageSetup) {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  await context.addInitScript((appSettings) => Object.assign(globalThis, { appSettings }), settings);
  await context.addInitScript((entries) => {
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, value);
  }, store);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  return { context, page, session };
}
