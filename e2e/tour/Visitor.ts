import assert from 'node:assert/strict';
import { setTimeout as wait } from 'node:timers/promises';
import type { Locator, Page, Request } from 'playwright-core';

import type { TabRouteName } from '@/navigation/routeParams';

import {
  findCoveredControls,
  findCrampedTexts,
  findOutliers,
  findScrollbars,
  findTraces,
  findWait,
  measureHiddenLength,
  whenRendered,
} from './inspections';
import type { NamedStop } from './listStops';
import type { ElementQuery } from './stop';
import { type Journey, TIMEOUT_MS, SCREEN } from '../support/phone';
import { getRouteName, openByName } from '../support/startAt';
import { waitForTransient } from '../support/transients';

const POLL_INTERVAL_MS = 50;
/** A little longer than the pause before React Query retries a failed request. */
const RETRY_DELAY_MS = 1100;
/** For the retry of a request, and for what the screen does after it has failed. */
const MIN_RETRIES = 2;
const MAX_RETRIES = 60;
/** Longer than any toast that disappears by itself. */
const TOAST_DURATION_MS = 15_000;
/** Enough to close a dialog, go back through the steps of a form, and leave a screen that the first one has opened. */
const MAX_TAPS = 4;
/** Limits the screenshots of endless lists. */
const MAX_PICTURE_HEIGHT = 4 * SCREEN.height;

export const tabs: string[] = ['News', 'Community', 'Garage', 'Shop', 'Profile'] satisfies TabRouteName[];

export type Picture = { image: Buffer; height: number };

/** Opens routes one after the other in a running app. The methods throw an error that describes the problem. */
export class Visitor {
  private readonly page: Page;
  private readonly openRequests = new Set<Request>();

  constructor(private readonly phone: Journey) {
    this.page = phone.page;
    this.page.on('request', (request) => {
      const isStreaming = request.resourceType() === 'media' || request.url().includes('/socket.io/');
      if (!isStreaming && request.frame() === this.page.mainFrame()) this.openRequests.add(request);
    });
    this.page.on('requestfinished', (request) => this.openRequests.delete(request));
    this.page.on('requestfailed', (request) => this.openRequests.delete(request));
  }

  /** With a working backend: the content must appear, without layout faults. Calls `onShown` while it is visible. */
  async checkContent(stop: NamedStop, params: object | undefined, onShown = async () => {}): Promise<void> {
    const { page, texts } = this.phone;
    const content = this.find(stop.shows).first();
    if (stop.isTransient) {
      // Not awaited: the navigation needs a running clock, and the clock is stopped here.
      const open = async () => void openByName(page, stop.route, params).catch(() => undefined);
      await waitForTransient(content, {
        cause: () => stop.act?.(page, texts) ?? open(),
        look: async () => {
          await this.waitForResponses();
          await onShown();
          await this.inspect();
        },
      });
      return;
    }
    await openByName(page, stop.route, params);
    await stop.act?.(page, texts);
    await content.or(this.crash).first().waitFor();
    await this.assertAlive();
    await this.waitForContent();
    await onShown();
    await this.inspect();
  }

  /** With a failing backend: no crash, no endless loading state, and a button that leads back. */
  async checkFailure(
    stop: NamedStop,
    params: object | undefined,
    onShown: () => Promise<void>,
  ): Promise<void> {
    await this.page.clock.fastForward(TOAST_DURATION_MS);
    await openByName(this.page, stop.route, params);
    await this.waitForRetries();
    await onShown();
    await this.inspect();
    if (stop.backButton !== 'none') await this.goBack(stop);
  }

  /** With malformed responses: no crash, no endless loading state, and no text like "undefined". */
  async checkMalformed(route: string, params: object | undefined): Promise<void> {
    await openByName(this.page, route, params);
    await this.waitForRetries();
    await this.assertAlive();
    const traces = await this.page.evaluate(findTraces);
    assert.ok(traces.length === 0, traces.join('\n'));
  }

  /** Returns whether the tabs are on top, so that the next route can be opened. */
  async returnToTabs(): Promise<boolean> {
    if (await this.dialog.first().isVisible()) return false;
    await openByName(this.page, 'News');
    await this.page.evaluate(whenRendered);
    return (await this.isOnTabs()) && !(await this.dialog.first().isVisible());
  }

  /** Waits until there are no pending requests. Repeats this, because a response may cause the next request. */
  async waitForIdleNetwork(): Promise<void> {
    do {
      await this.waitForResponses();
      await this.page.evaluate(whenRendered);
    } while (this.openRequests.size > 0);
  }

  private async waitForContent(): Promise<void> {
    const end = Date.now() + TIMEOUT_MS;
    for (;;) {
      await this.waitForIdleNetwork();
      const place = await this.page.evaluate(findWait);
      if (!place && this.openRequests.size === 0) return;
      assert.ok(Date.now() < end, `there is still a loading state ${place}`);
      await wait(POLL_INTERVAL_MS);
    }
  }

  /** Skips the pauses between retries with the page's clock, so that the speed of the machine does not matter. */
  private async waitForRetries(): Promise<void> {
    for (let retries = 0; ; retries += 1) {
      await this.waitForIdleNetwork();
      const place = await this.page.evaluate(findWait);
      if (retries >= MIN_RETRIES && !place) return;
      assert.ok(retries < MAX_RETRIES, `there is still a loading state ${place}`);
      await this.page.clock.fastForward(RETRY_DELAY_MS);
    }
  }

  async snap(): Promise<Picture> {
    const image = await this.page.screenshot({ timeout: TIMEOUT_MS });
    return { image, height: this.page.viewportSize()?.height ?? SCREEN.height };
  }

  /** Takes a screenshot of the full length. Makes the window higher, because the lists scroll, not the page. */
  async photograph(): Promise<Picture> {
    let { height } = SCREEN;
    while (height < MAX_PICTURE_HEIGHT) {
      const hiddenLength = await this.page.evaluate(measureHiddenLength);
      if (hiddenLength < 4) break;
      // Adds extra height, because content that is as high as the window grows too. Small steps would take too long.
      height = Math.min(height + Math.max(hiddenLength, (height - SCREEN.height) / 4), MAX_PICTURE_HEIGHT);
      height = Math.ceil(height);
      await this.page.setViewportSize({ ...SCREEN, height });
      await this.waitForContent();
    }
    const picture = await this.snap();
    await this.page.setViewportSize(SCREEN);
    return picture;
  }

  private async goBack({ backButton }: NamedStop): Promise<void> {
    const { back, close } = this.phone.texts.common;
    const name = new RegExp(`^(${back}|${close})$`);
    const defaultButton = this.page.getByRole('button', { name });
    const button = backButton && backButton !== 'none' ? this.find(backButton) : defaultButton;

    for (let taps = 0; !(await this.isOnTabs()); taps += 1) {
      assert.ok(taps < MAX_TAPS, `going back ends on "${await getRouteName(this.page)}"`);
      if (await this.dialog.first().isVisible()) {
        await this.page.keyboard.press('Escape');
      } else {
        assert.ok((await button.count()) > 0, 'there is no button that leads back');
        await button.first().click();
      }
      await this.page.clock.fastForward(RETRY_DELAY_MS);
      await this.page.evaluate(whenRendered);
      await this.assertAlive();
    }
  }

  private async waitForResponses(): Promise<void> {
    const end = Date.now() + TIMEOUT_MS;
    while (this.openRequests.size > 0) {
      const [request] = this.openRequests;
      assert.ok(Date.now() < end, `${request?.url()} has no response`);
      await wait(POLL_INTERVAL_MS);
    }
  }

  private async inspect(): Promise<void> {
    await this.assertAlive();
    const faults = [
      ...(await this.page.evaluate(findTraces)),
      ...(await this.page.evaluate(findOutliers)),
      ...(await this.page.evaluate(findCoveredControls)),
      ...(await this.page.evaluate(findScrollbars)),
      ...(await this.page.evaluate(findCrampedTexts)),
    ];
    assert.ok(faults.length === 0, faults.join('\n'));
  }

  private async assertAlive(): Promise<void> {
    if (await this.crash.isVisible())
      assert.fail(`crashed: ${(await this.crash.innerText()).replace(/\s+/g, ' ')}`);
  }

  private async isOnTabs(): Promise<boolean> {
    return tabs.includes((await getRouteName(this.page)) ?? '');
  }

  private get crash(): Locator {
    return this.page.getByTestId(/^(ERROR_SCREEN|SCREEN_LOAD_FAILURE)$/);
  }

  private get dialog(): Locator {
    return this.page.locator('[aria-modal="true"], dialog[open]').filter({ visible: true });
  }

  private find(element: ElementQuery): Locator {
    const target = typeof element === 'function' ? element(this.phone.texts) : element;
    const isText = typeof target === 'string' || target instanceof RegExp;
    const found = isText ? this.page.getByText(target) : this.page.getByTestId(target.testId);
    return found.filter({ visible: true });
  }
}
