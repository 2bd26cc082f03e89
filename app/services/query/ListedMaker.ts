import { LostAnswerError } from '@/services/errors/LostAnswerError';

import { isClearRefusal, makeOnce } from './makeOnce';

interface ListedMaking<Item, Made> {
  /** What stands now, past the cache. */
  list: () => Promise<readonly Item[]>;
  /** What `make` would have given for one that has turned up in the list. */
  adopt: (item: Item) => Made | Promise<Made>;
  prepare?: () => Promise<unknown>;
  make: () => Promise<Made>;
}

/**
 * `makeOnce` where the list does not tell which request has made what: after a lost answer, whatever is new in it is
 * taken for that. Keep the maker for as long as the user may try again, as it remembers what stood before.
 */
export class ListedMaker<Item> {
  /** Kept from before a request until a clear answer: it may arrive late. */
  private before?: ReadonlySet<unknown>;

  constructor(private readonly getId: (item: Item) => unknown) {}

  async makeOnce<Made>({ list, adopt, prepare, make }: ListedMaking<Item, Made>) {
    const wasInDoubt = !!this.before;
    let isInDoubt = wasInDoubt;

    const find = async () => {
      const items = await list().catch((failure: unknown) => {
        throw isInDoubt ? new LostAnswerError(failure, true) : failure;
      });
      this.before ??= new Set(items.map(this.getId));
      const arrived = items.find((item) => !this.before?.has(this.getId(item)));
      return arrived && adopt(arrived);
    };
    const makeNow = async () => {
      isInDoubt = true;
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
      if (!isInDoubt) this.before = undefined;
    }
  }
}
