// Gives the phone the browser's URL classes, by which requests and links are read.
import 'expo';

import { initSentry } from '@/services/crashReports/crashReports';
import { offerLog } from '@/shell/developer/logTap';

// A module of its own, so that it runs before the rest of the app's code is loaded.
initSentry();
offerLog();
