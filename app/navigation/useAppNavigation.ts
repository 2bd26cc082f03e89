import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { RootRouteName, RootRouteParams } from './routeParams';

/** The app's stack navigation, with `replace`, `popTo` and so on. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<RootRouteParams>>();

/** The parameters of the current screen. `name` must be its own route; it only provides the type. */
export const useRouteParams = <Name extends RootRouteName>(_name: Name): RootRouteParams[Name] =>
  useRoute<RouteProp<RootRouteParams, Name>>().params as RootRouteParams[Name];
