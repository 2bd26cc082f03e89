/*
 * Manages notification settings on two levels. The global card reflects the system permission,
 * which the app cannot switch by itself, so its toggle leads to the system settings or to a
 * permission request. Below it, KindCards shows a switch for each kind of notification, stored on
 * the server and updated optimistically from the pending mutations.
 */
import { useMutationState } from '@tanstack/react-query';
import { useEffect } from 'react';

import type { ConfigNotificationDto } from '@/api/notifications/notificationRecords';
import { openAppSettings } from '@/platform/links';
import { requestNotificationPermission } from '@/platform/push';
import { useAuth } from '@/services/auth/useAuth';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { ConfigNotificationEnum } from '../notifications/ConfigNotificationEnum';
import { NotificationSettingsCard } from '../notifications/NotificationSettingsCard';
import { useNotificationSettings } from '../notifications/NotificationSettingsProvider';
import {
  configKey,
  useConfigNotificationsQuery,
  useConfigNotificationUpdateValueMutation,
} from '../notifications/queries';

/**
 * Each pair links a key of the server's config with the name of its texts in the translations, in
 * display order. `as const` keeps the names literal, which lets `notifications[texts]` type-check.
 */
const cards = [
  [ConfigNotificationEnum.News, 'news'],
  [ConfigNotificationEnum.ProfileUpdate, 'profileUpdate'],
  [ConfigNotificationEnum.CommunityComments, 'communityComments'],
  [ConfigNotificationEnum.CommunityFollowers, 'communityFollowers'],
  [ConfigNotificationEnum.CommunityLikes, 'communityLikes'],
  [ConfigNotificationEnum.CommunityPostStatus, 'communityPostStatus'],
  [ConfigNotificationEnum.BonusAccrual, 'bonusAccrual'],
] as const;

export function NotificationSettings() {
  const { notifications } = useLocale().translations;
  const { paddingBottomHorizontalGrow } = useSafeAreaStyles();
  const showError = useErrorToast();
  const { isAuth } = useAuth();
  const { isEnabled, handleChangeEnabled, readPermission } = useNotificationSettings();
  // Reads the permission when the screen mounts, since it may have changed outside the app.
  useEffect(readPermission, [readPermission]);

  // A web page cannot open the browser's settings. It can request the permission once, but cannot revoke it.
  const requestPermission = async () => {
    // Runs only when opening the settings fails. If notifications are already on, or the request
    // is denied, the user is told to change them in the settings.
    if (!isEnabled && (await requestNotificationPermission())) handleChangeEnabled(true);
    else showError(notifications.changeInSettings);
  };

  // KindCards mounts only for a signed-in user with notifications enabled, so its config query
  // does not run otherwise.
  return (
    <FullScreenBackLayout
      useScrollView
      title={notifications.settings}
      contentContainerStyle={[paddingBottomHorizontalGrow, sharedLayoutStyles.pt8, sharedLayoutStyles.gap12]}
    >
      <NotificationSettingsCard
        kind="global"
        subtitle={isEnabled ? notifications.disable : notifications.enable}
        enabled={isEnabled}
        onToggle={() => void openAppSettings().catch(requestPermission)}
      />
      {isAuth && isEnabled && <KindCards />}
    </FullScreenBackLayout>
  );
}

function KindCards() {
  const { notifications } = useLocale().translations;
  const showError = useErrorToast();
  const query = useConfigNotificationsQuery();
  const { mutateAsync: update } = useConfigNotificationUpdateValueMutation();
  // Optimistic updates: apply the pending changes. A failed one is not pending any more, so its switch goes back.
  const pendingChanges = useMutationState({
    filters: { mutationKey: configKey, status: 'pending' },
    // The mutation cache does not know the type of the variables. The cast holds as long as
    // mutations under `configKey` take a partial config.
    select: ({ state }) => state.variables as ConfigNotificationDto,
  });
  // Later changes win: with A on at the server and pending changes A off, then A on, the switch
  // shows on. The query data itself is not modified.
  const config = pendingChanges.reduce((map, change) => ({ ...map, ...change }), query.data ?? {});

  // Sends only the changed kind, so two quick toggles of different kinds do not overwrite each
  // other in the request. The rejection is handled here and ends in a toast.
  const changeSetting = (kind: string, value: boolean) =>
    void update({ [kind]: value }).catch((failure) => {
      aLogger.debugError(failure);
      showError(getFailureText(failure));
    });

  // A kind that is missing from the config counts as off, because only an explicit true enables
  // its switch.
  return (
    <QueryView query={query} loading={listStateLoader}>
      {() =>
        cards.map(([kind, texts]) => (
          <NotificationSettingsCard
            key={kind}
            kind={kind}
            {...notifications[texts]}
            enabled={config[kind] === true}
            onToggle={changeSetting}
          />
        ))
      }
    </QueryView>
  );
}
