import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { NotificationResponseTypeEnum as Kind } from '@/api/notifications/enumerations';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { playHaptic } from '@/platform/haptics';
import { useAuth } from '@/services/auth/useAuth';
import { NotificationsApi } from '@/services/backend/registry/notifications';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { refreshQueries } from '@/services/query/refreshQueries';
import { readPage } from '@/services/query/responses';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { RecyclingList } from '@/ui/kit/lists/RecyclingList';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePagedList } from '@/ui/kit/requests/usePagedList';
import { useSend } from '@/ui/kit/requests/useSend';
import { IconEnum } from '@/ui/theme/icons';

import { communityFilters, notificationKeysEnum } from '../notifications/bellQueries';
import { type KindGroup, NotificationBadges } from '../notifications/NotificationBadges';
import { NotificationCard } from '../notifications/NotificationCard';
import { useNotificationsAllInfinityQuery } from '../notifications/queries';
import { useNotificationActions } from '../notifications/useNotificationActions';

const PAGE_SIZE = 20;
/** Not translated: the same in both languages. */
const CLEAR_TEXT = 'Очистить уведомления';

/** Each tap on the link selects the next filter, so `link` is the label of the next one. */
const readFilters = [
  { isRead: undefined, link: 'showRead' },
  { isRead: true, link: 'showUnread' },
  { isRead: false, link: 'showAll' },
] as const;

/** Ignores unknown kinds, because a deep link can contain any text. */
function readGroups(filters: unknown): KindGroup[] {
  const known: unknown[] = Object.values(Kind);
  const group = [filters].flat().filter((kind) => known.includes(kind)) as KindGroup;
  return group.length > 0 ? [group] : [];
}

export function Notifications() {
  const { bonuses, common, community, formatString, jobs, news, notifications, profile, shop } =
    useLocale().translations;
  const { showActionModal } = useActionCallback();
  const navigation = useAppNavigation();
  const client = useQueryClient();
  const isSignedIn = useAuth().isAuth === true;
  const params = useRouteParams('Notifications');
  const [groups, setGroups] = useState(() => readGroups(params?.filters));
  const [readStep, setReadStep] = useState(0);
  const { isRead, link } = readFilters[readStep % readFilters.length]!;

  const filter = { pageTake: PAGE_SIZE, filterIsRead: isRead, filterTypes: groups.flat() };
  const list = usePagedList(useNotificationsAllInfinityQuery(filter, { enabled: isSignedIn }));
  const { handleOpen, handleDeleteNotification, handleClearAll, isShown } = useNotificationActions(filter);

  const chips = [
    { label: notifications.filterLabels.contests, group: [Kind.Contests] },
    { label: community.community, group: communityFilters },
    { label: shop.title, group: [Kind.Shop] },
    { label: notifications.filterLabels.reminders, group: [Kind.Reminder] },
    { label: news.news, group: [Kind.News] },
    { label: profile.profile, group: [Kind.ProfileUpdate] },
    { label: bonuses.title, group: [Kind.Bonuses] },
    { label: notifications.filterLabels.advertisement, group: [Kind.Advertisement] },
  ];
  const { send: clear } = useSend(async () => {
    // Warn the user: this deletes all notifications, also those hidden by the filter.
    if (isRead !== undefined || groups.length > 0) {
      const { meta } = readPage(await NotificationsApi.notificationControllerFindMany(1, 0));
      const { ok } = await showActionModal({
        title: formatString(notifications.clearConfirmation, meta?.count ?? ''),
        buttonText: common.deleteAll,
        cancelText: common.cancel,
      });
      if (!ok) return;
    }
    handleClearAll();
  });
  const toggle = (group: KindGroup, isActive: boolean) =>
    setGroups(isActive ? groups.filter(([kind]) => kind !== group[0]) : [...groups, group]);

  const refresh = () => {
    playHaptic('light');
    const { notificationsAll, notificationsCount } = notificationKeysEnum;
    return refreshQueries(client, [[notificationsAll], [notificationsCount]]);
  };

  return (
    <FullScreenBackLayout
      withSafeAreaBottom
      useEffectsTheme={false}
      renderTopBar={
        <TopBar title={notifications.title}>
          <StyledTouchableOpacity
            accessibilityLabel={jobs.title}
            hitSlop={UXTapZone}
            onPress={() => navigation.navigate('JobsList')}
          >
            <Typography icon={IconEnum.ViewCards} size={24} />
          </StyledTouchableOpacity>
        </TopBar>
      }
    >
      <NotificationBadges activeItems={groups} options={chips} onPress={toggle} />
      <TextLink
        text={notifications[link]}
        style={[sharedLayoutStyles.selfEnd, sharedLayoutStyles.marginHorizontal]}
        onPress={() => setReadStep(readStep + 1)}
      />
      <RecyclingList
        // `key`: for another filter, scroll to the top and retry a failed request.
        key={JSON.stringify(filter)}
        {...list.listProps}
        testID="NOTIFICATIONS_LIST"
        data={list.items.filter(isShown)}
        keyExtractor={({ id }) => id}
        maintainVisibleContentPosition={{ disabled: true }}
        refreshControl={<CustomRefreshControl onRefresh={refresh} />}
        renderItem={({ item }) => (
          <NotificationCard data={item} onPress={handleOpen} onDelete={handleDeleteNotification} />
        )}
        ListEmptyComponent={
          <QueryView
            query={list}
            loading={<Empty isLoading containerStyle={sharedLayoutStyles.mv32} />}
            empty={
              <Empty
                icon={IconEnum.NoNotification}
                text={notifications.empty}
                containerStyle={[sharedLayoutStyles.mv32, sharedLayoutStyles.paddingHorizontal]}
              />
            }
          />
        }
      />
      {isSignedIn && (
        <TextLink text={CLEAR_TEXT} style={sharedLayoutStyles.selfCenter} onPress={() => void clear()} />
      )}
    </FullScreenBackLayout>
  );
}

function TextLink({
  text,
  style,
  onPress,
}: {
  text: string;
  style: StyleProp<ViewStyle>;
  onPress: () => void;
}) {
  return (
    <StyledTouchableOpacity hitSlop={10} style={[sharedLayoutStyles.mv16, style]} onPress={onPress}>
      <Typography size={14} colorVariant="primary400">
        {text}
      </Typography>
    </StyledTouchableOpacity>
  );
}
