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

/** Not type-checked: the caller must pass `returnParams` that fit `returnScreen`. */
const openAnyScreen = navigateTo as (name: RootRouteName, params?: object) => void;

/** Signs the user out when mounted, then opens the news or `returnScreen`. */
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
