import { LostAnswerError } from '@/services/errors/LostAnswerError';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { storage } from '@/services/storage/storage';

import { isClearRefusal, makeOnce } from './makeOnce';

/** Kept from before a request until a clear answer, as it may arrive late. The app may be killed meanwhile. */
interface Doubt<Asked> {
  before: readonly string[];
  asked: Asked;
}

interface ListedMaking<Item, Made, Asked> {
  /** Of what is made: there is one doubt about each. */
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
}

/** None for a damaged entry, which would bar whatever is asked for from now on. */
function readDoubt<Asked>(text: string | undefined): Doubt<Asked> | undefined {
  try {
    return text ? (JSON.parse(text) as Doubt<Asked>) : undefined;
  } catch {
    return undefined;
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
}: ListedMaking<Item, Made, Asked>) {
  const { general } = storage;
  const key = `${GeneralStorageKeysEnum.IN_DOUBT}_${name}`;
  let stored = general.getString(key);
  let doubt = readDoubt<Asked>(stored);
  /** A refusal settles nothing about the request before it. */
  const former = doubt && stored;
  let left = former;

  const look = async () => {
    const items = await list();
    doubt ??= { before: items.map((item) => String(getId(item))), asked };
    for (const item of items) {
      const made = doubt.before.includes(String(getId(item))) ? undefined : await adopt(item, doubt.asked);
      if (made) return made;
    }
    return undefined;
  };
  const find = () =>
    look().catch((failure: unknown) => {
      throw left ? new LostAnswerError(failure, true) : failure;
    });
  const makeNow = async () => {
    doubt = { before: doubt?.before ?? [], asked };
    left = stored = JSON.stringify(doubt);
    general.set(key, stored);
    try {
      return await make();
    } catch (failure) {
      if (isClearRefusal(failure)) left = former;
      throw failure;
    }
  };

  try {
    const outcome = await makeOnce({ find, prepare, make: makeNow });
    left = isMade(outcome.made) ? undefined : former;
    return outcome;
  } finally {
    // The store may be that of the next user by now.
    if (left !== stored && general.getString(key) === stored) {
      if (left) general.set(key, left);
      else general.delete(key);
    }
  }
}
