import { useEffect, useEffectEvent } from 'react';

import { readCredentials, saveCredentials } from '@/platform/credentials';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';

import type { AuthServiceEnum } from './AuthServiceEnum';

/** Milliseconds; the system's prompt would break the screen's opening. */
const OPENING_ANIMATION = 500;

type Found = (userName: string, password: string) => void;

/**
 * Offers the credentials saved under this name once the screen has come to rest, and gives the
 * function that saves new ones in their place.
 */
export function useStoredCredentialsHelper(service: AuthServiceEnum, onFound: Found) {
  const fillForm = useEffectEvent(onFound);

  useEffect(() => {
    let isShown = true;
    const fill = async () => {
      const { autofill } = localizedStrings.auth;
      const found = await readCredentials(service, {
        title: autofill.title,
        subtitle: autofill.subtitle,
        description: autofill.description,
        cancel: localizedStrings.common.cancel,
      });
      if (found && isShown) fillForm(found.userName, found.password);
    };
    const timer = setTimeout(() => void fill(), OPENING_ANIMATION);
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, [service]);

  return async (userName: string, password: string): Promise<void> => {
    if (await saveCredentials(service, { userName, password }))
      aLogger.info('Credentials are successfully saved ');
  };
}
