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
}: ListedMaking<Item, Made, Asked>) {
  const key = `${GeneralStorageKeysEnum.IN_DOUBT}_${name}`;
  let stored = storage.general.getString(key);
  let doubt = stored ? (JSON.parse(stored) as Doubt<Asked>) : undefined;
  const wasInDoubt = !!doubt;
  let isInDoubt = wasInDoubt;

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
      throw isInDoubt ? new LostAnswerError(failure, true) : failure;
    });
  const makeNow = async () => {
    isInDoubt = true;
    doubt = { before: doubt?.before ?? [], asked };
    stored = JSON.stringify(doubt);
    storage.general.set(key, stored);
    try {
      return await make();
    } catch (failure) {
      isInDoubt = wasInDoubt || !isClearRefusal(failure);
      throw failure;
    }
  };

  try {
    const outcome = await makeOnce({ find, prepare, make: makeNow });
    isInDoubt = false;
    return outcome;
  } finally {
    // The store may be that of the next user by now.
    if (!isInDoubt && storage.general.getString(key) === stored) storage.general.delete(key);
  }
}
