/*
 * Once the query reports an outdated version, waits for the bootstrap and then queues a dialog
 * that gets `openAppStore` as its `onClose`.
 */
import { useEffect } from 'react';

import { appStoreLink } from '@/services/constants/links';
import { localizedStrings } from '@/services/locale/localizedStrings';

import { useIsAppNeedsUpdateQuery } from './appUpdate';
import { waitForBootstrap } from './gates';
import { tryToOpenLink } from './openLink';
import { showDialogInTurn } from './startup/showDialogInTurn';

const openAppStore = () => void tryToOpenLink(appStoreLink);

/** Leads the user of an outdated version to the app store. */
export function useUpdatePrompt(): void {
  const { data: isOutdated } = useIsAppNeedsUpdateQuery();

  useEffect(() => {
    // Also covers the time before the query has an answer, when `isOutdated` is undefined.
    if (!isOutdated) return;
    const { title, description, buttonText } = localizedStrings.updateModal;
    void waitForBootstrap().then(() =>
      showDialogInTurn({ title, text: description, buttonText, onClose: openAppStore }),
    );
  }, [isOutdated]);
}
