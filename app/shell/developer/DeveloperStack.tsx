/*
 * Hosts the developer test menu and the UI gallery in one stack without headers, with the menu as
 * the first screen.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';

import type { DeveloperRouteParams } from '@/navigation/routeParams';
import { isProdMode } from '@/services/constants/flags';
import { GalleryScreen } from '@/ui/gallery/GalleryScreen';

import { TestScreen } from './TestScreen';

const Stack = createNativeStackNavigator<DeveloperRouteParams>();

/** Only for developers: release builds do not have this route. */
export function DeveloperStack() {
  // Also covers a bundle that has the production flag set but still contains this module instead
  // of its empty replacement.
  if (isProdMode) return null;
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, animation: 'simple_push' }}>
      <Stack.Screen name="TestMenu" component={TestScreen} />
      <Stack.Screen name="Gallery" component={GalleryScreen} />
    </Stack.Navigator>
  );
}
