import { isRefusal } from '@/services/errors/isRefusal';
import { isUnanswered } from '@/services/errors/isUnanswered';
import { LostAnswerError } from '@/services/errors/LostAnswerError';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { makeOnce } from './makeOnce';

/** Kept from before a request until a clear answer, as it may arrive late. The app may be killed meanwhile. */
interface Doubt<Asked> {
  /** Absent where the list could not be had. */
  before?: readonly string[];
  /** What was asked for without an answer, the newest first, and each but once. */
  lost: readonly Asked[];
}

interface ListedMaking<Item, Made, Asked> {
  /** Of what is made: the doubts about it are kept together. */
  name: string;
  /** By which `adopt` knows the lost one again; it is stored as JSON, in the clear. */
  asked: Asked;
  /** What stands now, past the cache. */
  list: () => Promise<readonly Item[]>;
  getId: (item: Item) => string | number;
  /** What `make` would have given for one that has turned up in the list; nothing where it is not the lost one. */
  adopt: (item: Item, asked: Asked) => Made | undefined | Promise<Made | undefined>;
  prepare?: () => Promise<unknown>;
  make: () => Promise<Made>;
  /** False for an answer that refuses. */
  isMade: (made: Made) => boolean;
  /** For words, of which two do little harm: with nothing in doubt, a service that fails to list them bars none. */
  canDoWithoutList?: boolean;
}

/** None for a damaged entry, which would bar whatever is asked for from now on. */
function readDoubt<Asked>(text = ''): Partial<Doubt<Asked>> {
  try {
    const doubt = JSON.parse(text) as Doubt<Asked>;
    return Array.isArray(doubt.lost) ? doubt : {};
  } catch {
    return {};
  }
}

/**
 * `makeOnce` where the list does not tell which request has made what: after a lost answer, what is new in it may be
 * the lost one, also when the app has been started anew since.
 */
export async function makeListed<Item, Made, Asked>({
  name,
  asked,
  list,
  getId,
  adopt,
  prepare,
  make,
  isMade,
  canDoWithoutList = false,
}: ListedMaking<Item, Made, Asked>) {
  const { general } = storage;
  const key = `${GeneralStorageKeysEnum.IN_DOUBT}_${name}`;
  let stored = general.getString(key);
  let { before, lost = [] } = readDoubt<Asked>(stored);

  const keepDoubt = () => {
    // The store may be that of the next user by now.
    if (general.getString(key) !== stored) return;
    stored = lost.length > 0 ? JSON.stringify({ before, lost }) : undefined;
    if (stored) general.set(key, stored);
    else general.delete(key);
  };

  const look = async () => {
    const items = await list();
    // Without a look beforehand, any that is like the lost one may be it.
    const known = (before ??= lost.length > 0 ? [] : items.map((item) => String(getId(item))));
    for (const item of items) {
      const id = String(getId(item));
      for (const one of known.includes(id) ? [] : lost) {
        const made = await adopt(item, one);
        if (!made) continue;
        before = [...known, id];
        lost = lost.filter((other) => other !== one);
        return made;
      }
    }
    return undefined;
  };
  const find = () =>
    look().catch((failure: unknown) => {
      if (lost.length > 0) throw new LostAnswerError(failure, true);
      if (!canDoWithoutList || isUnanswered(failure)) throw failure;
      return undefined;
    });

  const makeNow = async () => {
    const former = lost;
    const text = JSON.stringify(asked);
    lost = [asked, ...former.filter((one) => JSON.stringify(one) !== text)];
    keepDoubt();
    try {
      const made = await make();
      // A refusal settles nothing about the requests before it.
      lost = isMade(made) ? [] : former;
      return made;
    } catch (failure) {
      if (isRefusal(failure)) lost = former;
      throw failure;
    }
  };

  return makeOnce({ find, prepare, make: makeNow }).finally(keepDoubt);
}
