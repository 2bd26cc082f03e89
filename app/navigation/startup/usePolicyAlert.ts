import { useEffect } from 'react';

import { policyRequiredTypes, useDataPolicyQuery } from '@/features/auth/queries';
import { useAuth } from '@/services/auth/useAuth';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { showNativeAlert } from '@/ui/kit/overlays/showNativeAlert';

import { navigateFromOutside } from '../navigateFromOutside';
import { navigateTo } from '../navigationRef';
import { showDialogInTurn } from './showDialogInTurn';

/** Asks until the user agrees to look; `isWanted` tells whether there still is anything to accept. */
async function askToReadPolicies(isWanted: () => boolean): Promise<void> {
  const { common, policy } = localizedStrings;
  const { title, description } = policy;
  const open = () =>
    void navigateFromOutside(() => {
      if (isWanted()) navigateTo('PolicyConfirmation');
    });

  if (showNativeAlert({ title, message: description, buttonText: common.watch, onPress: open })) return;
  let isAccepted = false;
  // Unlike the native one, the app's own dialog can be closed without its button.
  while (!isAccepted && isWanted()) {
    const request = { title, text: description, buttonText: common.watch, isIconDisabled: true };
    isAccepted = (await showDialogInTurn(request)).ok;
  }
  if (isAccepted) open();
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
