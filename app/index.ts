// Must be the first import, so that errors in all following modules are reported.
import './startCrashReports';
// Imported for their effects: they read the initial URL and the previous launch before the start-up changes them.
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
import { startThirdPartyServices } from './startThirdPartyServices';

keepSplashScreen();
setUpDesktopScrolling();
startThirdPartyServices();
LogBox.ignoreAllLogs();
createDefaultChannel().catch((failure) => aLogger.warn(failure));

// The default of date-fns, for calls that pass no locale.
setDefaultOptions({ locale: ru });

const Root = withCrashReports(HeadlessCheck);
registerRootComponent(Root);
// The generated native project starts the component "main", which is registered above. Other native projects start it
// by this name.
AppRegistry.registerComponent('myArvel', () => Root);
