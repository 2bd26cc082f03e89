import { useEffect, useEffectEvent } from 'react';

import { navigateTo } from '@/navigation/navigationRef';
import type { RootRouteName } from '@/navigation/routeParams';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { endIdentitySession } from '@/services/auth/signOut/endIdentitySession';
import { useAuth } from '@/services/auth/useAuth';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';

import { usePreventClosing } from '../usePreventClosing';

/** Whoever opens the sign-out answers for what the next screen is given. */
const openAnyScreen = navigateTo as (name: RootRouteName, params?: object) => void;

/** Signs the user out as soon as it is opened, and leads back to the news or to the screen that was asked for. */
export function Logout() {
  const { returnScreen, returnParams } = useRouteParams('Logout') ?? {};
  const { handleLogout } = useAuth();
  const release = usePreventClosing();

  const logOut = useEffectEvent(async () => {
    await endIdentitySession('Error on logout');
    await handleLogout();
    release();
    setTimeout(() => {
      navigateTo('Tabs', { screen: 'News' });
      if (returnScreen) openAnyScreen(returnScreen, returnParams && { params: returnParams });
    }, 0);
  });
  useEffect(() => void logOut(), []);

  return (
    <FullScreenBackLayout renderTopBar={<></>} testID="LOGOUT">
      <Empty isLoading containerStyle={sharedLayoutStyles.flex} />
    </FullScreenBackLayout>
  );
}
