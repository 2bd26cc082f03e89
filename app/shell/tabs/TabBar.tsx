import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { TabRouteName } from '@/navigation/routeParams';
import { layoutPadding } from '@/services/constants/layout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { TabBarButton } from './TabBarButton';

export const ICONS: Record<TabRouteName, IconGlyph> = {
  News: IconEnum.AL,
  Community: IconEnum.ChatBubble,
  Garage: IconEnum.Car,
  Shop: IconEnum.Shop,
  Profile: IconEnum.Profile,
};

export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  const { bottom } = useSafeAreaInsets();
  const { altBackground } = useThemedStyles();

  return (
    <View
      role="navigation"
      style={[sharedLayoutStyles.rowCenterBetween, altBackground, styles.bar, { paddingBottom: bottom + 12 }]}
    >
      {state.routes.map((route, index) => {
        const { options } = descriptors[route.key]!;
        const isActive = index === state.index;
        const label = typeof options.tabBarLabel === 'string' ? options.tabBarLabel : options.title;

        const handlePress = () => {
          const { defaultPrevented } = navigation.emit({
            type: 'tabPress',
            target: route.key,
            canPreventDefault: true,
          });
          if (isActive || defaultPrevented) return;
          navigation.dispatch({
            ...CommonActions.navigate(route.name, route.params, { merge: true }),
            target: state.key,
          });
        };

        return (
          <TabBarButton
            key={route.key}
            testID={`TAB_${route.name.toUpperCase()}`}
            label={label ?? route.name}
            icon={ICONS[route.name as TabRouteName] ?? IconEnum.Check}
            isActive={isActive}
            onPress={handlePress}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  // Negative, because the rounded top overlaps the tab's content.
  bar: {
    marginTop: -20,
    paddingTop: 12,
    paddingHorizontal: layoutPadding,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
});
