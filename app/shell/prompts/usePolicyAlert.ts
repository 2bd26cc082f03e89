import { useEffect } from 'react';

import { policyRequiredTypes, useDataPolicyQuery } from '@/features/auth/queries';
import { navigateWhenUnblocked } from '@/navigation/navigateWhenUnblocked';
import { navigateTo } from '@/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { useAuth } from '@/services/auth/useAuth';
import { localizedStrings } from '@/services/locale/localizedStrings';

/** Unlike links, this does not wait for the end of an account's set-up: new users accept the policies first. */
const navigateDuringSetUp = (navigate: () => void) =>
  navigateWhenUnblocked(navigate, 'start', 'sign-in', 'lock', 'sign-out', 'policies');

/**
 * Repeats the alert until the user taps its button. `isWanted` returns false when there is nothing left to accept.
 */
async function askToReadPolicies(isWanted: () => boolean): Promise<void> {
  const { common, policy } = localizedStrings;
  const alert = { title: policy.title, message: policy.description, buttons: [{ text: common.watch }] };
  let isAccepted = false;
  // In a browser the alert can be closed without its button.
  while (!isAccepted && isWanted()) isAccepted = (await showAlert(alert)) === 0;
  void navigateDuringSetUp(() => {
    if (isWanted()) navigateTo('PolicyConfirmation');
  });
}

/** Asks a signed-in user to accept new policies, after the start-up and the unlock. */
export function usePolicyAlert(isStartupOver: boolean): void {
  const isSignedIn = useAuth().isAuth === true;
  const { data: policies } = useDataPolicyQuery(policyRequiredTypes, { enabled: isSignedIn });

  useEffect(() => {
    if (!isStartupOver || !isSignedIn || !policies?.length) return undefined;
    let isCurrent = true;
    const isWanted = () => isCurrent;
    void navigateDuringSetUp(() => {
      if (isWanted()) void askToReadPolicies(isWanted);
    });
    return () => {
      isCurrent = false;
    };
  }, [isStartupOver, isSignedIn, policies]);
}
