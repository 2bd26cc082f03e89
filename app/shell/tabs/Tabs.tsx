import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useQueryClient } from '@tanstack/react-query';
import { type ReactElement, useState } from 'react';

import { CommunityTab } from '@/features/community/routes';
import { GarageTab } from '@/features/garage/routes';
import { NewsTab } from '@/features/news/routes';
import { ProfileTab } from '@/features/profile/routes';
import { ShopTab } from '@/features/shop/routes';
import { tabScreens } from '@/navigation/navigationRef';
import type { TabRouteName, TabRouteParams } from '@/navigation/routeParams';
import { type TechWorks, techWorksQueryKeys, useTechWorksQuery } from '@/services/appConfig/techWorks';
import { useLocale } from '@/services/locale/useLocale';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { TabBar } from './TabBar';
import { TabScene } from './TabScene';
import { TechWorksStub } from './TechWorksStub';
import { useProfileTabGate } from './useProfileTabGate';

const Tab = createBottomTabNavigator<TabRouteParams>();

/** Constant elements, so that the screens do not re-render when the navigator renders. */
const screens: Record<TabRouteName, ReactElement> = {
  News: <NewsTab />,
  Community: <CommunityTab />,
  Garage: <GarageTab />,
  Shop: <ShopTab />,
  Profile: <ProfileTab />,
};

const getNotice = (notices: TechWorks | undefined, name: TabRouteName) => notices?.[name.toLowerCase()];

/** The first tab without a maintenance notice; "News" when all have one. */
const getFirstTab = (notices?: TechWorks): TabRouteName =>
  tabScreens.find((name) => !getNotice(notices, name)) ?? 'News';

/** The five main tabs. A tab under maintenance shows a notice instead of its screen. */
export function Tabs() {
  const { translations } = useLocale();
  const { commonBackground } = useThemedStyles();
  const client = useQueryClient();
  const { data: notices } = useTechWorksQuery();
  // Chosen only once: a maintenance notice that arrives later must not move the user to another tab.
  const [firstTab] = useState(() => getFirstTab(client.getQueryData(techWorksQueryKeys)));
  const requireSignIn = useProfileTabGate();

  const labels: Record<TabRouteName, string> = {
    News: translations.arvel.arvel,
    Community: translations.community.community,
    Garage: translations.myGarage.myGarage,
    Shop: translations.marketplace.marketplace,
    Profile: translations.profile.profile,
  };

  return (
    <Tab.Navigator
      initialRouteName={firstTab}
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ headerShown: false, sceneStyle: commonBackground }}
      screenLayout={({ children }) => <TabScene>{children}</TabScene>}
    >
      {tabScreens.map((name) => {
        const isClosed = !!getNotice(notices, name);
        return (
          <Tab.Screen
            key={name}
            name={name}
            // When maintenance work starts or ends, the new key makes React Navigation remount the tab.
            navigationKey={`${name.toLowerCase()}${isClosed ? '_disabled' : ''}`}
            options={{ tabBarLabel: labels[name] }}
            listeners={name === 'Profile' ? { tabPress: requireSignIn } : undefined}
          >
            {() => (isClosed ? <TechWorksStub /> : screens[name])}
          </Tab.Screen>
        );
      })}
    </Tab.Navigator>
  );
}
