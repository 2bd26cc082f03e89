import { userLeftListeners } from '@/services/auth/sessionListeners';

/**
 * For presses that show at once and are sent one after the other. It knows, by subject, what the service really
 * holds: that is what the screen returns to when the last press fails, as without a network no refetch would.
 */
export function createPressLedger<State>() {
  const subjects = new Map<string, { unanswered: number; held: State }>();
  // Presses that wait their turn at a sign-out are never sent, and so never settled.
  userLeftListeners.add(() => subjects.clear());
  return {
    /** `before` is what was shown until this press. */
    open(id: string, before: State): void {
      const { unanswered = 0, held = before } = subjects.get(id) ?? {};
      subjects.set(id, { unanswered: unanswered + 1, held });
    },
    /** Takes the state that the service has accepted, if it has. After the last press, gives what it holds. */
    settle(id: string, accepted: State | undefined): State | undefined {
      const subject = subjects.get(id);
      if (!subject) return undefined;
      subject.held = accepted ?? subject.held;
      if (--subject.unanswered > 0) return undefined;
      subjects.delete(id);
      return subject.held;
    },
    isEmpty: () => subjects.size === 0,
  };
}
