import type { Page } from 'playwright-core';

import type { Journey, Texts } from '../support/phone';
import type { CallApi } from '../support/signedIn';
import type { StartOptions } from '../support/startAt';

/** Identifies an element in both languages: by a seeded text, a translation or a test id. */
export type ElementQuery = string | RegExp | ((texts: Texts) => string) | { testId: string };

/** Access to the sandbox before the app starts. `request` sends requests as the user of the stop. */
export type SandboxAccess = Pick<Journey, 'control' | 'sandboxUrl'> & { request: CallApi };

type ParamsSource<Params> = Params | ((sandbox: SandboxAccess) => Params | Promise<Params>);

interface StopOptions extends StartOptions {
  /** Must be visible only after the content has loaded. */
  shows: ElementQuery;
  /** Distinguishes stops of the same route, like "empty" or "guest". Only the first is tried with a failing backend. */
  variant?: string;
  /** Changes the sandbox. Such a stop needs its own start of the app, as with `store`. */
  prepare?: (sandbox: SandboxAccess) => Promise<unknown>;
  /** Actions on the screen before `shows` is visible. Skipped with a failing backend. */
  act?: (page: Page, texts: Texts) => Promise<unknown>;
  /** Console messages of requests that the sandbox correctly rejects on this screen. */
  refusals?: RegExp[];
  /** The element that leads back, if it is not called "Back" or "Close". "none" if the user cannot leave the screen. */
  backButton?: Exclude<ElementQuery, string> | 'none';
  /** Closes by itself, so the page's clock is stopped for the checks. `act` replaces the navigation to the route. */
  isTransient?: boolean;
  /** Always fills the window, like a map. Its screenshot has the height of one screen. */
  isOneScreen?: boolean;
  /** Needs its own start of the app, because no other route can be opened afterwards. */
  isIsolated?: boolean;
}

export type Stop<Params = object | undefined> = StopOptions &
  (undefined extends Params ? { params?: ParamsSource<Params> } : { params: ParamsSource<Params> });

/** The stops of a feature. A missing route is a type error. */
export type TourTable<Params> = {
  [Name in keyof Params]-?: Stop<Params[Name]> | Stop<Params[Name]>[];
};
