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
  whenDrawn,
} from './inspections';
import type { NamedStop } from './listStops';
import type { Sight } from './stop';
import { type Journey, TIMEOUT_MS, SCREEN } from '../support/phone';
import { getRouteName, openByName } from '../support/startAt';
import { waitForTransient } from '../support/transients';

const POLLING = 50;
/** Of the page's time: the pause before a failed request is repeated, and a little. */
const TURN = 1100;
/** A request, its repetition and what follows from their failure. */
const LEAST_TURNS = 2;
const ENDLESS_TURNS = 60;
/** No toast that goes by itself stays so long. */
const TOAST_LIFE = 15_000;
/** A dialog, the steps of a form, a screen that has put another over itself. */
const MOST_PRESSES = 4;
/** Lists without an end are cut here. */
const MAX_PICTURE_HEIGHT = 4 * SCREEN.height;

export const tabs: string[] = ['News', 'Community', 'Garage', 'Shop', 'Profile'] satisfies TabRouteName[];

export type Picture = { image: Buffer; height: number };

/** Goes from stop to stop in one running app. A method fails with what is wrong. */
export class Visitor {
  private readonly page: Page;
  private readonly openRequests = new Set<Request>();

  constructor(private readonly phone: Journey) {
    this.page = phone.page;
    this.page.on('request', (request) => {
      const isLasting = request.resourceType() === 'media' || request.url().includes('/socket.io/');
      if (!isLasting && request.frame() === this.page.mainFrame()) this.openRequests.add(request);
    });
    this.page.on('requestfinished', (request) => this.openRequests.delete(request));
    this.page.on('requestfailed', (request) => this.openRequests.delete(request));
  }

  /** With a sound backend: the content comes, whole and unblemished. `look` is called while it is there. */
  async seeContent(stop: NamedStop, params: object | undefined, look = async () => {}): Promise<void> {
    const { page, texts } = this.phone;
    const content = this.find(stop.shows).first();
    if (stop.isFleeting) {
      // The opening itself needs the clock to move.
      const open = async () => void openByName(page, stop.route, params).catch(() => undefined);
      await waitForTransient(content, {
        cause: () => stop.act?.(page, texts) ?? open(),
        look: async () => {
          await this.waitForAnswers();
          await look();
          await this.inspect();
        },
      });
      return;
    }
    await openByName(page, stop.route, params);
    await stop.act?.(page, texts);
    await content.or(this.crash).first().waitFor();
    await this.assertAlive();
    await this.comeToRest();
    await look();
    await this.inspect();
  }

  /** With a failing backend: no crash, no endless wait, and a way back. */
  async seeFailure(stop: NamedStop, params: object | undefined, look: () => Promise<void>): Promise<void> {
    await this.page.clock.fastForward(TOAST_LIFE);
    await openByName(this.page, stop.route, params);
    await this.outlastWaits();
    await look();
    await this.inspect();
    if (stop.wayBack !== 'none') await this.goBack(stop);
  }

  /** With odd answers: no crash, no endless wait and no trace of them in a text. */
  async seeOddities(route: string, params: object | undefined): Promise<void> {
    await openByName(this.page, route, params);
    await this.outlastWaits();
    await this.assertAlive();
    const traces = await this.page.evaluate(findTraces);
    assert.ok(traces.length === 0, traces.join('\n'));
  }

  /** Whether the tabs are free for the next stop. */
  async returnToTabs(): Promise<boolean> {
    if (await this.dialog.first().isVisible()) return false;
    await openByName(this.page, 'News');
    await this.page.evaluate(whenDrawn);
    return (await this.isOnTabs()) && !(await this.dialog.first().isVisible());
  }

  /** Over when nothing is on its way any more; what one answer brings may ask for the next. */
  async waitForSilence(): Promise<void> {
    do {
      await this.waitForAnswers();
      await this.page.evaluate(whenDrawn);
    } while (this.openRequests.size > 0);
  }

  private async comeToRest(): Promise<void> {
    const end = Date.now() + TIMEOUT_MS;
    for (;;) {
      await this.waitForSilence();
      const place = await this.page.evaluate(findWait);
      if (!place && this.openRequests.size === 0) return;
      assert.ok(Date.now() < end, `a spinner or a skeleton stays ${place}`);
      await wait(POLLING);
    }
  }

  /** Turns the page's clock past the pauses between attempts, so that the machine's speed decides nothing. */
  private async outlastWaits(): Promise<void> {
    for (let turn = 0; ; turn += 1) {
      await this.waitForSilence();
      const place = await this.page.evaluate(findWait);
      if (turn >= LEAST_TURNS && !place) return;
      assert.ok(turn < ENDLESS_TURNS, `a spinner or a skeleton stays for ever ${place}`);
      await this.page.clock.fastForward(TURN);
    }
  }

  /** The screen as it is. */
  async snap(): Promise<Picture> {
    const image = await this.page.screenshot({ timeout: TIMEOUT_MS });
    return { image, height: this.page.viewportSize()?.height ?? SCREEN.height };
  }

  /** The screen at its whole length, for which the phone grows. */
  async photograph(): Promise<Picture> {
    let { height } = SCREEN;
    while (height < MAX_PICTURE_HEIGHT) {
      const hiddenLength = await this.page.evaluate(measureHiddenLength);
      if (hiddenLength < 4) break;
      // What is as high as the window would grow with it, a little at a time.
      height = Math.min(height + Math.max(hiddenLength, (height - SCREEN.height) / 4), MAX_PICTURE_HEIGHT);
      height = Math.ceil(height);
      await this.page.setViewportSize({ ...SCREEN, height });
      await this.comeToRest();
    }
    const picture = await this.snap();
    await this.page.setViewportSize(SCREEN);
    return picture;
  }

  private async goBack({ wayBack }: NamedStop): Promise<void> {
    const { back, close } = this.phone.texts.common;
    const name = new RegExp(`^(${back}|${close})$`);
    const usualWay = this.page.getByRole('button', { name });
    const way = wayBack && wayBack !== 'none' ? this.find(wayBack) : usualWay;

    for (let presses = 0; !(await this.isOnTabs()); presses += 1) {
      assert.ok(presses < MOST_PRESSES, `the way back ends on "${await getRouteName(this.page)}"`);
      if (await this.dialog.first().isVisible()) {
        await this.page.keyboard.press('Escape');
      } else {
        assert.ok((await way.count()) > 0, 'there is no way back');
        await way.first().click();
      }
      await this.page.clock.fastForward(TURN);
      await this.page.evaluate(whenDrawn);
      await this.assertAlive();
    }
  }

  private async waitForAnswers(): Promise<void> {
    const end = Date.now() + TIMEOUT_MS;
    while (this.openRequests.size > 0) {
      const [request] = this.openRequests;
      assert.ok(Date.now() < end, `${request?.url()} is never answered`);
      await wait(POLLING);
    }
  }

  private async inspect(): Promise<void> {
    await this.assertAlive();
    const blemishes = [
      ...(await this.page.evaluate(findTraces)),
      ...(await this.page.evaluate(findOutliers)),
      ...(await this.page.evaluate(findCoveredControls)),
      ...(await this.page.evaluate(findScrollbars)),
      ...(await this.page.evaluate(findCrampedTexts)),
    ];
    assert.ok(blemishes.length === 0, blemishes.join('\n'));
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

  private find(sight: Sight): Locator {
    const wanted = typeof sight === 'function' ? sight(this.phone.texts) : sight;
    const isText = typeof wanted === 'string' || wanted instanceof RegExp;
    const found = isText ? this.page.getByText(wanted) : this.page.getByTestId(wanted.testId);
    return found.filter({ visible: true });
  }
}
