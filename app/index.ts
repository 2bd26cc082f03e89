// Comes first, so that failures in all that follows are reported.
import './startCrashReports';
// These note how the app was found (its address, an earlier launch) before the start changes it.
import '@/platform/links';
import '@/services/analytics/analyticsTracking';

import { ru } from 'date-fns/locale/ru';
import { setDefaultOptions } from 'date-fns/setDefaultOptions';
import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';

import { createDefaultChannel } from '@/features/support/pushes/notificationListener';
import { withCrashReports } from '@/platform/crashReports';
import { setUpDesktopScrolling } from '@/platform/desktopScrolling';
import { keepSplashScreen } from '@/platform/splashScreen';
import { aLogger } from '@/services/logger/aLogger';

import { HeadlessCheck } from './App';
import { startOutsideServices } from './startOutsideServices';

keepSplashScreen();
setUpDesktopScrolling();
startOutsideServices();
LogBox.ignoreAllLogs();
createDefaultChannel().catch((failure) => aLogger.warn(failure));

// Dates are Russian wherever no language is asked for.
setDefaultOptions({ locale: ru });

const Root = withCrashReports(HeadlessCheck);
registerRootComponent(Root);
// The generated shell starts "main", which is registered above; any other knows the app by its own name.
AppRegistry.registerComponent('myArvel', () => Root);
