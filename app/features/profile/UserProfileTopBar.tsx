import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import type { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import { useStoriesQuery } from '@/features/news/storyQueries';
import { communityFilters, useNotificationsCountQuery } from '@/features/support/notifications/bellQueries';
import { useGetAllOpenSurveysQuery } from '@/features/support/openSurveys';
import { getCurrentRoute, navigateTo } from '@/navigation/navigationRef';
import { setBadgeCount } from '@/platform/localNotifications';
import { useAuth } from '@/services/auth/useAuth';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { ProfileSettingsTabEnum } from './ProfileSettingsTabEnum';
import { TopBarAvatar } from './TopBarAvatar';
import { TopBarButton } from './TopBarButton';

interface UserProfileTopBarProps {
  isAvatar?: boolean;
  /** Opens the community profile and its settings instead of the profile tab and the app settings. */
  isCommunity?: boolean;
  /** Shows a button for the stories of this position. */
  storiesPosition?: StoriesResponsePositionEnum;
  showSupportButton?: boolean;
}

export function UserProfileTopBar({
  isAvatar = true,
  isCommunity = false,
  storiesPosition,
  showSupportButton = false,
}: UserProfileTopBarProps) {
  const { translations } = useLocale();
  const isSignedIn = !!useAuth().isAuth;
  const { data: unreadCount } = useNotificationsCountQuery(false, { enabled: isSignedIn });
  const { data: surveys } = useGetAllOpenSurveysQuery();
  const { data: stories } = useStoriesQuery({ enabled: !!storiesPosition });
  const placeStories = (storiesPosition && stories?.[storiesPosition]) ?? [];
  const story = placeStories.find(({ isRead }) => !isRead) ?? placeStories[0];

  useEffect(() => {
    if (isSignedIn && unreadCount !== undefined) setBadgeCount(unreadCount).catch(() => undefined);
  }, [isSignedIn, unreadCount]);

  const openNotifications = () =>
    navigateTo(
      'Notifications',
      getCurrentRoute()?.name === 'Community' ? { filters: communityFilters } : undefined,
    );
  const openSettings = () => {
    if (isSignedIn && isCommunity) {
      navigateTo('UserProfileEdit', { initialIndex: ProfileSettingsTabEnum.Community });
    } else {
      navigateTo('Settings');
    }
  };

  return (
    <View style={[sharedLayoutStyles.rowCenterBetween, styles.bar]}>
      <View>{isSignedIn && isAvatar && <TopBarAvatar isCommunity={isCommunity} />}</View>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap16]}>
        {story && (
          <TopBarButton
            label={translations.screenReader.stories}
            icon={story.isRead ? IconEnum.Stories : IconEnum.StoriesFilled}
            colorVariant={story.isRead ? undefined : 'primary400'}
            testID="STORY_BUTTON"
            onPress={() => navigateTo('Story', { id: story.id })}
          />
        )}
        {isSignedIn && surveys.length > 0 && (
          <TopBarButton
            label={translations.appSurvey.availableSurveys}
            icon={IconEnum.Desk}
            mark="dot"
            testID="SURVEYS_BUTTON"
            onPress={() => navigateTo('Surveys')}
          />
        )}
        {isSignedIn && (
          <TopBarButton
            label={translations.notifications.title}
            icon={IconEnum.NoNotification}
            mark={unreadCount}
            testID="NOTIFICATIONS_BUTTON"
            onPress={openNotifications}
          />
        )}
        {showSupportButton && (
          <TopBarButton
            label={translations.support.title}
            icon={IconEnum.Support24}
            testID="SUPPORT_BUTTON"
            onPress={() => navigateTo('SupportEntry')}
          />
        )}
        <TopBarButton
          label={translations.profile.settings}
          icon={IconEnum.Settings}
          testID="SETTINGS_BUTTON"
          onPress={openSettings}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 60, paddingHorizontal: layoutPadding, paddingVertical: 4, zIndex: 100 },
});
