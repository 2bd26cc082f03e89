import type { Page } from 'playwright-core';

import type { Journey, Texts } from '../support/phone';
import type { Ask } from '../support/signedIn';
import type { StartOptions } from '../support/startAt';

/** Something to be seen in both languages: a text of the seeds, a text of the tables, or a test id. */
export type Sight = string | RegExp | ((texts: Texts) => string) | { testId: string };

/** The sandbox before the app starts; `request` asks the backend as the stop's user. */
export type Backstage = Pick<Journey, 'control' | 'sandboxUrl'> & { request: Ask };

type ParamsSource<Params> = Params | ((backstage: Backstage) => Params | Promise<Params>);

interface StopOptions extends StartOptions {
  /** Is there only once the content has come. */
  shows: Sight;
  /** Tells several stops at one route apart: "empty", "guest". Only the first meets the failing backend. */
  variant?: string;
  /** Changes the sandbox. Like `store`, it costs the stop a start of its own. */
  prepare?: (backstage: Backstage) => Promise<unknown>;
  /** What is done on the opened screen before `shows` is looked for; not while the backend fails. */
  act?: (page: Page, texts: Texts) => Promise<unknown>;
  /** Refusals that the sound sandbox gives here on purpose, as the console words them. */
  refusals?: RegExp[];
  /** What leads back, where no button named "Back" or "Close" does; "none" for a screen that holds the user. */
  wayBack?: Exclude<Sight, string> | 'none';
  /** Moves on by itself, so it is looked at while the page's clock stands. Its `act` replaces the opening. */
  isFleeting?: boolean;
  /** Fills the window however high that is, like a map under a sheet, so its picture is one screen long. */
  isOneScreen?: boolean;
  /** Leaves the app unfit for the next stop, so it gets a start of its own. */
  isIsolated?: boolean;
}

/** One opening of a route. */
export type Stop<Params = object | undefined> = StopOptions &
  (undefined extends Params ? { params?: ParamsSource<Params> } : { params: ParamsSource<Params> });

/** A feature's stops; the compiler demands a row for each of its routes. */
export type TourTable<Params> = {
  [Name in keyof Params]-?: Stop<Params[Name]> | Stop<Params[Name]>[];
};
