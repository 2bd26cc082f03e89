import { useEffect } from 'react';

import { tryToOpenLink } from '@/navigation/openLink';
import { whenUnblocked } from '@/platform/uiBlockers';
import { useIsAppNeedsUpdateQuery } from '@/services/appConfig/appUpdate';
import { appStoreLink } from '@/services/constants/links';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { queueDialog } from '@/ui/kit/actionModal/queueDialog';

const openAppStore = () => void tryToOpenLink(appStoreLink);

/** Asks users of an outdated version to open the app store. */
export function useUpdatePrompt(): void {
  const { data: isOutdated } = useIsAppNeedsUpdateQuery();

  useEffect(() => {
    if (!isOutdated) return;
    const { title, description, buttonText } = localizedStrings.updateModal;
    void whenUnblocked('start').then(() =>
      queueDialog({ title, text: description, buttonText, onClose: openAppStore }),
    );
  }, [isOutdated]);
}
