import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { en } from '@/services/texts/en';
import { ru } from '@/services/texts/ru';
import { BrandConfigEnum, ThemeConfigEnum } from '@/ui/theme/themeConfig';
import { startSandbox } from '@sandbox/server';

import { serveApp } from './serveApp';

export const SCREEN = { width: Number(process.env.SCREEN_WIDTH ?? 390), height: 844 };

/** A busy machine sometimes hangs for half a minute. */
export const TIMEOUT_MS = 60_000;

/** A page that evaluates nothing for this long is blocked. */
const MAX_RESPONSE_MS = 10_000;

export type Texts = typeof en;

export type Journey = {
  page: Page;
  /** Translations in the page's language. */
  texts: Texts;
  /** Each journey has its own sandbox. Its control routes are under /sandbox. */
  sandboxUrl: string;
  /** Calls a control route of the sandbox. Returns the parsed response. */
  control: <Body = unknown>(path: string, body?: unknown) => Promise<Body>;
  /** Starts the app, with a link like "arvel://settings" if there is one. */
  open: (link?: string) => Promise<void>;
  /** Ignores console errors that this journey causes on purpose, for example by rejected requests. */
  expectConsoleErrors: (...patterns: RegExp[]) => void;
};

export type Phone = Journey & {
  appUrl: string;
  /** Returns unexpected uncaught errors and console errors since the last call. */
  takeErrors: () => string[];
  /**
   * Whether Chromium blocks the page. On a busy machine a page with a map sometimes waits for the graphics process and
   * never continues. An endless loop does not count: it is the app's fault, and this stops it.
   */
  isBlocked: () => Promise<boolean>;
  close: () => Promise<void>;
};

export interface PhoneOptions {
  language?: 'ru' | 'en';
  theme?: 'light' | 'dark';
  brand?: 'arvel' | 'lunaro';
  context?: BrowserContextOptions;
  /** Text size in the system settings, 1 by default. */
  textScale?: number;
  /** Folder with the browser build. */
  build?: string;
}

/** Keys are "store:key": `{ 'general:cart_id': 'cart-1' }`. */
export type StoreEntries = Record<string, string | number | boolean>;

const themes = { light: ThemeConfigEnum.Light, dark: ThemeConfigEnum.Dark };
const brands = { arvel: BrandConfigEnum.Arvel, lunaro: BrandConfigEnum.Lunaro };

export const launchBrowser = (): Promise<Browser> =>
  chromium.launch({
    executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium',
    // Font hinting rounds letters to whole pixels, which makes texts uneven and wider than on a phone.
    args: ['--font-render-hinting=none'],
    // Shows scrollbars that take up width, as desktop browsers do.
    ignoreDefaultArgs: ['--hide-scrollbars'],
  });

/** Writes the entries into the stores before the next start of the app, but not again before later starts. */
export async function fillStores(page: Page, entries: StoreEntries): Promise<void> {
  await page.addInitScript(
    ({ values, mark }) => {
      // Skips the blank first page, which has no storage, and iframes.
      if (location.origin === 'null' || window !== top || sessionStorage.getItem(mark)) return;
      sessionStorage.setItem(mark, 'filled');
      Object.entries(values).forEach(([key, value]) => localStorage.setItem(key, JSON.stringify(value)));
    },
    { values: entries, mark: randomUUID() },
  );
}

/** Runs in the page. Scales all texts except icons, as Android does. The browser build has no such setting. */
function scaleTexts(scale: number): void {
  const insertRule = CSSStyleSheet.prototype.insertRule;
  CSSStyleSheet.prototype.insertRule = function (rule, index) {
    const scaled = rule
      .replace(/(font-size|line-height):([\d.]+px)/g, '$1:calc($2 * var(--text-scale))')
      .replace(/(font-family:[^;}]*icomoon[^;}]*)/, '$1;--text-scale:1');
    return insertRule.call(this, scaled, index);
  };
  document.addEventListener('DOMContentLoaded', () =>
    document.documentElement.style.setProperty('--text-scale', String(scale)),
  );
}

/** Opens a blank page at phone size, and starts a server for the built app and a new sandbox. */
export async function openPhone(browser: Browser, options: PhoneOptions = {}): Promise<Phone> {
  const { language = 'en', theme, brand, build = process.env.APP_BUILD ?? 'dist/web' } = options;
  const app = await serveApp(build);
  const sandbox = await startSandbox({ port: 0, quiet: true }).catch((failure: unknown) => {
    app.close();
    throw failure;
  });
  const context = await browser.newContext({
    viewport: SCREEN,
    hasTouch: true,
    locale: language === 'ru' ? 'ru-RU' : 'en-US',
    ...options.context,
  });
  // The test runner wraps named functions in `__name`, also functions that run in the page.
  await context.addInitScript(
    `Object.assign(globalThis, { appSettings: ${JSON.stringify(sandbox.settings)}, __name: (value) => value })`,
  );
  if (options.textScale) await context.addInitScript(scaleTexts, options.textScale);
  context.setDefaultTimeout(TIMEOUT_MS);
  const page = await context.newPage();
  const devTools = await context.newCDPSession(page);
  await fillStores(page, {
    ...(theme && { [`general:${GeneralStorageKeysEnum.APP_THEME}`]: themes[theme] }),
    ...(brand && { [`general:${GeneralStorageKeysEnum.APP_BRAND_THEME}`]: brands[brand] }),
  });

  const expected: RegExp[] = [];
  const errors: string[] = [];
  page.on('pageerror', (error) => errors.push(`uncaught: ${error.stack ?? error.message}`));
  page.on('console', (message) => {
    if (message.type() === 'error') errors.push(`console: ${message.text()} (${message.location().url})`);
  });

  return {
    page,
    texts: language === 'ru' ? ru : en,
    appUrl: app.url,
    sandboxUrl: sandbox.url,
    control: (path, body) => callControlRoute(sandbox.url, path, body),
    open: async (link) => {
      await page.goto(link ? `${app.url}/?link=${encodeURIComponent(link)}` : app.url);
    },
    expectConsoleErrors: (...patterns) => expected.push(...patterns),
    takeErrors: () => errors.splice(0).filter((error) => !expected.some((pattern) => pattern.test(error))),
    isBlocked: async () => {
      void devTools.send('Runtime.terminateExecution').catch(() => undefined);
      const response = page.evaluate(() => false).catch(() => false);
      return Promise.race([response, wait(MAX_RESPONSE_MS, true, { ref: false })]);
    },
    close: async () => {
      app.close();
      // Closing the page aborts pending `route.fetch()` calls. Their errors must not fail the journey.
      await page.unrouteAll({ behavior: 'ignoreErrors' }).catch(() => undefined);
      await context.close().finally(sandbox.close);
    },
  };
}

async function callControlRoute<Body>(sandboxUrl: string, path: string, body?: unknown): Promise<Body> {
  const response = await fetch(`${sandboxUrl}/sandbox/${path}`, {
    method: body === undefined ? 'GET' : 'POST',
    ...(body === undefined
      ? {}
      : { body: JSON.stringify(body), headers: { 'Content-Type': 'application/json' } }),
  });
  assert.ok(response.ok, `control route ${path} returned ${response.status}`);
  const text = await response.text();
  return (text ? JSON.parse(text) : undefined) as Body;
}
