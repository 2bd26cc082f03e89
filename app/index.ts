// Comes first, so that failures in all that follows are reported.
import './startCrashReports';

import { setDefaultOptions } from 'date-fns';
import { ru } from 'date-fns/locale/ru';
import { registerRootComponent } from 'expo';
import { LogBox } from 'react-native';

import { createDefaultChannel } from '@/features/support/notificationListener';
import { withCrashReports } from '@/platform/crashReports';
import { keepSplashScreen } from '@/platform/splashScreen';
import { aLogger } from '@/services/logger/aLogger';

import { App } from './App';
import { startOutsideServices } from './startOutsideServices';

keepSplashScreen();
startOutsideServices();
LogBox.ignoreAllLogs();
createDefaultChannel().catch((failure) => aLogger.warn(failure));

// Dates are Russian wherever no language is asked for.
setDefaultOptions({ locale: ru });

registerRootComponent(withCrashReports(App));
