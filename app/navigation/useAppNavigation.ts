import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

import type { RootRouteName, RootRouteParams } from './routeParams';

/** The app's stack as its screens see it, with `replace`, `popTo` and the like. */
export const useAppNavigation = () => useNavigation<NativeStackNavigationProp<RootRouteParams>>();

/** What the screen was opened with; `name` is the screen's own route and serves its type. */
export const useRouteParams = <Name extends RootRouteName>(_name: Name): RootRouteParams[Name] =>
  useRoute<RouteProp<RootRouteParams, Name>>().params as RootRouteParams[Name];
