import { type Browser, chromium } from 'playwright-core';

import { serveApp } from '../../e2e/support/serveApp';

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

/** Serves a build to a browser for as long as `measure` runs `runs` times, and gives what each run has measured. */
export async function measureRuns<Figures>(
  folder: string,
  runs: number,
  measure: (browser: Browser, url: string) => Promise<Figures>,
): Promise<Figures[]> {
  const app = await serveApp(folder);
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium' });
  try {
    const figures: Figures[] = [];
    for (let index = 0; index < runs; index += 1) figures.push(await measure(browser, app.url));
    return figures;
  } finally {
    await browser.close();
    app.close();
  }
}
