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

/** Made once, so that a screen is not drawn anew as a whole when the navigator renews its props. */
const screens: Record<TabRouteName, ReactElement> = {
  News: <NewsTab />,
  Community: <CommunityTab />,
  Garage: <GarageTab />,
  Shop: <ShopTab />,
  Profile: <ProfileTab />,
};

const getNotice = (notices: TechWorks | undefined, name: TabRouteName) => notices?.[name.toLowerCase()];

/** The first tab that no notice closes; the very first when all are closed. */
export const getFirstTab = (notices?: TechWorks): TabRouteName =>
  tabScreens.find((name) => !getNotice(notices, name)) ?? 'News';

/** The five tabs, the home of the app. An area under technical works shows its notice in place of its screen. */
export function Tabs() {
  const { translations } = useLocale();
  const { commonBackground } = useThemedStyles();
  const client = useQueryClient();
  const { data: notices } = useTechWorksQuery();
  // Chosen once: later notices must not move the user to another tab.
  const [firstTab] = useState(() => getFirstTab(client.getQueryData(techWorksQueryKeys)));
  const holdGuest = useProfileTabGate();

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
            // A new key discards the screen of the other state.
            navigationKey={`${name.toLowerCase()}${isClosed ? '_disabled' : ''}`}
            options={{ tabBarLabel: labels[name] }}
            listeners={name === 'Profile' ? { tabPress: holdGuest } : undefined}
          >
            {() => (isClosed ? <TechWorksStub /> : screens[name])}
          </Tab.Screen>
        );
      })}
    </Tab.Navigator>
  );
}
