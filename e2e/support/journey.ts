import assert from 'node:assert/strict';
import { mkdirSync } from 'node:fs';
import { test } from 'node:test';
import { chromium, type BrowserContextOptions, type Page } from 'playwright-core';

import { startSandbox } from '@sandbox/server';

import { serveApp } from './serveApp';

export type Journey = {
  page: Page;
  /** Address of this journey's own sandbox, with its control routes under /sandbox. */
  sandboxUrl: string;
  /** Calls a control route of the sandbox; gives the decoded answer. */
  control: <Answer = unknown>(path: string, body?: unknown) => Promise<Answer>;
  /** Opens the app, or a link of it ("arvel://settings"), as a person would who starts it. */
  open: (link?: string) => Promise<void>;
  /** Console errors that this journey provokes on purpose, such as refused requests. */
  expectConsoleErrors: (...patterns: RegExp[]) => void;
};

type Options = { language?: 'ru' | 'en'; timeout?: number; context?: BrowserContextOptions };

/** The app asks for the community profile of guests too, and is refused. */
export const communityProfileOfGuest = /status of 401.*\/community\/v3\/profile/;

const buildFolder = process.env.APP_BUILD ?? 'dist/web';
const resultsFolder = 'e2e/.results';

/** One journey through the built app at phone size, with a sandbox of its own. Any uncaught or console error fails it. */
export function journey(name: string, run: (journey: Journey) => Promise<void>, options: Options = {}) {
  const { language = 'en', timeout = 120_000, context: contextOptions } = options;

  test(name, { timeout }, async () => {
    const sandbox = await startSandbox({ port: 0, quiet: true });
    const app = await serveApp(buildFolder);
    const browser = await chromium.launch({
      executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium',
    });
    const expected: RegExp[] = [];
    const errors: string[] = [];
    try {
      const context = await browser.newContext({
        viewport: { width: 390, height: 844 },
        hasTouch: true,
        locale: language === 'ru' ? 'ru-RU' : 'en-US',
        ...contextOptions,
      });
      await context.addInitScript(
        (settings) => Object.assign(globalThis, { appSettings: settings }),
        sandbox.settings,
      );
      const page = await context.newPage();
      page.on('pageerror', (error) => errors.push(`uncaught: ${error.stack ?? error.message}`));
      page.on('console', (message) => {
        if (message.type() === 'error') errors.push(`console: ${message.text()} (${message.location().url})`);
      });

      const control = async <Answer>(path: string, body?: unknown) => {
        const response = await fetch(`${sandbox.url}/sandbox/${path}`, {
          method: body === undefined ? 'GET' : 'POST',
          ...(body === undefined
            ? {}
            : { body: JSON.stringify(body), headers: { 'Content-Type': 'application/json' } }),
        });
        assert.ok(response.ok, `control route ${path} answered ${response.status}`);
        const text = await response.text();
        return (text ? JSON.parse(text) : undefined) as Answer;
      };

      try {
        await run({
          page,
          sandboxUrl: sandbox.url,
          control,
          open: async (link) => {
            await page.goto(link ? `${app.url}/?link=${encodeURIComponent(link)}` : app.url);
          },
          expectConsoleErrors: (...patterns) => expected.push(...patterns),
        });
      } catch (error) {
        mkdirSync(resultsFolder, { recursive: true });
        await page
          .screenshot({ path: `${resultsFolder}/${name.replace(/\W+/g, '-')}.png` })
          .catch(() => undefined);
        if (errors.length > 0) console.error(errors.join('\n'));
        throw error;
      }
      assert.deepEqual(
        errors.filter((error) => !expected.some((pattern) => pattern.test(error))),
        [],
        'the page reported errors',
      );
    } finally {
      await browser.close();
      app.close();
      await sandbox.close();
    }
  });
}
