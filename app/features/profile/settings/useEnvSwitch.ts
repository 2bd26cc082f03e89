import { useState } from 'react';

import { deletePushToken } from '@/platform/push';
import { restartApp } from '@/platform/restart';
import { ZAVTelematics } from '@/platform/telematicsSdk';
import { withTimeout } from '@/platform/withTimeout';
import { endIdentitySession } from '@/services/auth/signOut/endIdentitySession';
import { LOGOUT_STEP_TIMEOUT } from '@/services/auth/signOut/logoutStepTimeout';
import { useAuth } from '@/services/auth/useAuth';
import { EnvVariantEnum, getEnvVariant, setEnvVariant } from '@/services/config/environment';
import { aLogger } from '@/services/logger/aLogger';

async function logErrors(task: string, step: () => unknown) {
  try {
    await step();
  } catch (failure) {
    aLogger.warn(failure, `envSwitch: failed to ${task}`);
  }
}

/**
 * Switches a test build to another backend. Signs out and restarts the app, as it reads the URLs only at start-up.
 */
export function useEnvSwitch() {
  const { handleLogout } = useAuth();
  const [isSit, setIsSit] = useState(() => getEnvVariant() === EnvVariantEnum.SIT);
  const [isSwitching, setIsSwitching] = useState(false);

  const switchEnv = async (on: boolean) => {
    setIsSwitching(true);
    setIsSit(on);
    const variant = on ? EnvVariantEnum.SIT : EnvVariantEnum.DEV;
    try {
      await endIdentitySession('envSwitch: failed to log out of the IDP');
      await logErrors('remove telematics listeners', () => ZAVTelematics.removeAllStateListeners());
      await handleLogout();
      await logErrors('delete the FCM token', () =>
        withTimeout(deletePushToken(), LOGOUT_STEP_TIMEOUT, 'deleteToken'),
      );
      setEnvVariant(variant);
      restartApp();
    } catch (failure) {
      aLogger.error(failure, 'envSwitch: failed to restart the app');
      setIsSit(!on);
    }
    setIsSwitching(false);
  };

  return { isSit, isSwitching, switchEnv };
}
