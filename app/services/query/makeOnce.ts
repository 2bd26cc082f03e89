import { onlineManager } from '@tanstack/react-query';

import { isRefusal } from '@/services/errors/isRefusal';
import { isUnanswered } from '@/services/errors/isUnanswered';
import { LostAnswerError } from '@/services/errors/LostAnswerError';

interface Making<Made> {
  /** Looks for what an earlier request has made. Absent where nobody can ask, as for a guest. */
  find?: () => Promise<Made | null | undefined>;
  /** What must be done first, and may be done twice. */
  prepare?: () => Promise<unknown>;
  make: () => Promise<Made>;
}

/**
 * Makes something of which there must not be two, where the service takes no key against repeats: an answer may get
 * lost though its request has arrived. So it asks what stands before it sends, and again when no clear answer comes.
 * `isEarlier` tells of one that stood before; what was asked for now may differ from it.
 */
export async function makeOnce<Made>({ find, prepare, make }: Making<Made>) {
  const earlier = await find?.();
  if (earlier) return { made: earlier, isEarlier: true };
  await prepare?.();
  const couldLeave = onlineManager.isOnline();
  try {
    return { made: await make(), isEarlier: false };
  } catch (failure) {
    if (isRefusal(failure)) throw failure;
    if (!find) throw couldLeave || !isUnanswered(failure) ? new LostAnswerError(failure, false) : failure;
    const arrived = await find().catch(() => Promise.reject(new LostAnswerError(failure, true)));
    if (!arrived) throw failure;
    return { made: arrived, isEarlier: false };
  }
}
