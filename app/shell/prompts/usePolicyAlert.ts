import { useEffect } from 'react';

import { policyRequiredTypes, useDataPolicyQuery } from '@/features/auth/queries';
import { navigateFromOutside } from '@/navigation/navigateFromOutside';
import { navigateTo } from '@/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { useAuth } from '@/services/auth/useAuth';
import { localizedStrings } from '@/services/locale/localizedStrings';

/** Asks until the user agrees to look; `isWanted` tells whether there still is anything to accept. */
async function askToReadPolicies(isWanted: () => boolean): Promise<void> {
  const { common, policy } = localizedStrings;
  const alert = { title: policy.title, message: policy.description, buttons: [{ text: common.watch }] };
  let isAccepted = false;
  // A browser may close it without its button.
  while (!isAccepted && isWanted()) isAccepted = (await showAlert(alert)) === 0;
  void navigateFromOutside(() => {
    if (isWanted()) navigateTo('PolicyConfirmation');
  });
}

/** Tells a signed-in user of policies that still have to be accepted, once the cover and the lock are gone. */
export function usePolicyAlert(isStartupOver: boolean): void {
  const isSignedIn = useAuth().isAuth === true;
  const { data: policies } = useDataPolicyQuery(policyRequiredTypes, { enabled: isSignedIn });

  useEffect(() => {
    if (!isStartupOver || !isSignedIn || !policies?.length) return undefined;
    let isCurrent = true;
    const isWanted = () => isCurrent;
    void navigateFromOutside(() => {
      if (isWanted()) void askToReadPolicies(isWanted);
    });
    return () => {
      isCurrent = false;
    };
  }, [isStartupOver, isSignedIn, policies]);
}
