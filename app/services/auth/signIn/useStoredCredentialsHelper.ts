import { useEffect, useEffectEvent } from 'react';

import { readCredentials, saveCredentials } from '@/platform/credentials';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';

import type { AuthServiceEnum } from './AuthServiceEnum';

/** The system's credentials prompt would interrupt the opening animation of the screen. */
const OPENING_ANIMATION_MS = 500;

type Found = (userName: string, password: string) => void;

/**
 * Reads the saved credentials after the screen's opening animation. Returns a function that replaces them.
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
    const timer = setTimeout(() => void fill(), OPENING_ANIMATION_MS);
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
