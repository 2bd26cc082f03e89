import { useQueryClient } from '@tanstack/react-query';
import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { finishFirstQueries, waitForNavigationReady } from '@/navigation/gates';
import { block } from '@/platform/uiBlockers';
import type { UserData } from '@/services/auth/authContext';
import { useAuth } from '@/services/auth/useAuth';
import { aLogger } from '@/services/logger/aLogger';
import { getUserMarketingFields } from '@/services/marketing/getUserMarketingFields';
import { executeMindboxOperation } from '@/services/marketing/mindbox';
import { MindboxOperationsEnum } from '@/services/marketing/MindboxOperationsEnum';
import { sendFcmToken } from '@/services/push/pushToken';

import { BootstrapContext, type InitialRoute } from './bootstrapState';
import { chooseInitialRoute } from './chooseInitialRoute';
import { linkDealerSystemId } from './dealerSystemLink';
import { prefetchFirstQueries } from './prefetch';

const PROGRESS_STEP = 0.2;

const reportAppOpening = (userData?: UserData) =>
  executeMindboxOperation(MindboxOperationsEnum.OpenApp, {
    customerAction: { customFields: getUserMarketingFields(userData) },
  });

/** Runs the start-up once: loads the first data, checks the sign-in and chooses the first screen. */
export function Bootstrap({ children }: { children: ReactNode }) {
  const client = useQueryClient();
  const session = useAuth();
  const loadingProgressSharedValue = useSharedValue(0);
  const [initialRoute, setInitialRoute] = useState<InitialRoute | null>(null);
  const [isBegun, setIsBegun] = useState(false);

  useEffect(() => {
    const start = async () => {
      block('start');
      setIsBegun(true);
      let progress = 0;
      const prefetch = prefetchFirstQueries(client, () => {
        progress += PROGRESS_STEP;
        loadingProgressSharedValue.set(progress);
      });
      const { route, userData } = chooseInitialRoute(session);
      void waitForNavigationReady().then(() => setInitialRoute(route));
      linkDealerSystemId(client, userData).catch(() => undefined);
      void sendFcmToken();

      try {
        await prefetch;
      } catch (failure) {
        aLogger.warn(failure, 'Error on bootstrap');
      }
      loadingProgressSharedValue.set(1);
      reportAppOpening(userData).catch((failure) =>
        aLogger.warn(failure, 'Warning: app opening not reported'),
      );
      finishFirstQueries();
    };
    start().catch((failure) => aLogger.error(failure));
    // Runs once per process; later changes of the dependencies must not repeat it.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  const value = useMemo(
    () => ({ initialRoute, loadingProgressSharedValue }),
    [initialRoute, loadingProgressSharedValue],
  );
  // Children are rendered in a second step, because requests are only sent after the current render. By then the
  // first requests are running, the screens are blocked and the sign-in state is known, so the children render only
  // once.
  return <BootstrapContext.Provider value={value}>{isBegun && children}</BootstrapContext.Provider>;
}
