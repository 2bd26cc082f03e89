import { useEffect, useMemo } from 'react';

import { isDealerConfirmRequired, isLsTokenActive } from '@/features/dealers/dealerConfirmation';
import { waitForStartupPromptCheck } from '@/navigation/gates';
import { navigateTo } from '@/navigation/navigationRef';
import { useAuth } from '@/services/auth/useAuth';

import { whenTabsAreFocused } from './whenTabsAreFocused';

/**
 * Asks users who are linked to the dealer system to confirm their personal dealer, after a start and after a sign-in.
 */
export function useDealerConfirmOnboarding(): void {
  const { userData } = useAuth();
  const userId = userData?.sub;
  const dealerToken = userData?.ext?.ls;
  const isLinked = useMemo(() => isLsTokenActive(dealerToken), [dealerToken]);

  useEffect(() => {
    if (!userId || !isLinked) return undefined;
    let stop: (() => void) | undefined;
    let isOver = false;
    void waitForStartupPromptCheck().then(() => {
      if (isOver) return;
      stop = whenTabsAreFocused(() => {
        if (isDealerConfirmRequired()) navigateTo('DealerConfirmOnboarding');
      });
    });
    return () => {
      isOver = true;
      stop?.();
    };
  }, [userId, isLinked]);
}
