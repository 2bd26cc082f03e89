import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';

import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { en } from '@/services/texts/en';
import { ru } from '@/services/texts/ru';
import { BrandConfigEnum, ThemeConfigEnum } from '@/ui/theme/themeConfig';
import { startSandbox } from '@sandbox/server';

import { serveApp } from './serveApp';

export const SCREEN = { width: Number(process.env.SCREEN_WIDTH ?? 390), height: 844 };

/** How long any wait may last, in real time: a busy machine stands still for half a minute now and then. */
export const TIMEOUT_MS = 60_000;

export type Texts = typeof en;

export type Journey = {
  page: Page;
  /** The text table of the page's language. */
  texts: Texts;
  /** Address of this journey's own sandbox, with its control routes under /sandbox. */
  sandboxUrl: string;
  /** Calls a control route of the sandbox; gives the decoded answer. */
  control: <Answer = unknown>(path: string, body?: unknown) => Promise<Answer>;
  /** Opens the app, or a link of it ("arvel://settings"), as a person would who starts it. */
  open: (link?: string) => Promise<void>;
  /** Console errors that this journey provokes on purpose, such as refused requests. */
  expectConsoleErrors: (...patterns: RegExp[]) => void;
};

export type Phone = Journey & {
  appUrl: string;
  /** The uncaught and console errors that nobody has expected, since the last call. */
  takeErrors: () => string[];
  close: () => Promise<void>;
};

export interface PhoneOptions {
  language?: 'ru' | 'en';
  theme?: 'light' | 'dark';
  brand?: 'arvel' | 'lunaro';
  context?: BrowserContextOptions;
  /** The text size that the phone's owner has set. */
  textScale?: number;
  /** Folder of the browser build. */
  build?: string;
}

/** Values by "store:key": `{ 'general:cart_id': 'cart-1' }`. */
export type StoreEntries = Record<string, string | number | boolean>;

const themes = { light: ThemeConfigEnum.Light, dark: ThemeConfigEnum.Dark };
const brands = { arvel: BrandConfigEnum.Arvel, lunaro: BrandConfigEnum.Lunaro };

export const launchBrowser = (): Promise<Browser> =>
  chromium.launch({
    executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium',
    // Hinting rounds each letter to whole pixels: texts would be ragged, and wider than on a phone.
    args: ['--font-render-hinting=none'],
    // As on a desktop, where they take up width.
    ignoreDefaultArgs: ['--hide-scrollbars'],
  });

/** The app finds the entries in its stores when it next opens; later starts find what the app itself has left. */
export async function fillStores(page: Page, entries: StoreEntries): Promise<void> {
  await page.addInitScript(
    ({ values, mark }) => {
      // The blank first page has no stores, and those of embedded pages are not the app's.
      if (location.origin === 'null' || window !== top || sessionStorage.getItem(mark)) return;
      sessionStorage.setItem(mark, 'filled');
      Object.entries(values).forEach(([key, value]) => localStorage.setItem(key, JSON.stringify(value)));
    },
    { values: entries, mark: randomUUID() },
  );
}

/** Runs in the page. Scales all texts but the glyphs, as Android does and the browser build does not. */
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

/** A blank page at phone size with the built app and a sandbox of its own behind it. */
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
  // Our runner wraps named functions in `__name`, also those that are sent to the page.
  await context.addInitScript(
    `Object.assign(globalThis, { appSettings: ${JSON.stringify(sandbox.settings)}, __name: (value) => value })`,
  );
  if (options.textScale) await context.addInitScript(scaleTexts, options.textScale);
  context.setDefaultTimeout(TIMEOUT_MS);
  const page = await context.newPage();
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
    close: async () => {
      app.close();
      // An answer that a journey's own handler is still fetching fails with the page, and would fail the journey.
      await page.unrouteAll({ behavior: 'ignoreErrors' }).catch(() => undefined);
      await context.close().finally(sandbox.close);
    },
  };
}

async function callControlRoute<Answer>(sandboxUrl: string, path: string, body?: unknown): Promise<Answer> {
  const response = await fetch(`${sandboxUrl}/sandbox/${path}`, {
    method: body === undefined ? 'GET' : 'POST',
    ...(body === undefined
      ? {}
      : { body: JSON.stringify(body), headers: { 'Content-Type': 'application/json' } }),
  });
  assert.ok(response.ok, `control route ${path} answered ${response.status}`);
  const text = await response.text();
  return (text ? JSON.parse(text) : undefined) as Answer;
}
