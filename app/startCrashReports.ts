// Installs the URL classes on the phone, which requests and links need.
import 'expo';

import { initSentry } from '@/services/crashReports/crashReports';
import { offerLog } from '@/shell/developer/logTap';

// A separate module, so that this runs before the rest of the app's code is loaded.
initSentry();
offerLog();
