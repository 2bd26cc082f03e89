import type * as stack from './DeveloperStack';
import type * as log from './logTap';
import type * as routes from './routesByName';

// Production builds use this file instead of the modules above (see `metro.config.js`), so they contain no developer
// tools.

export const DeveloperStack: typeof stack.DeveloperStack = () => null;

export const offerLog: typeof log.offerLog = () => undefined;

export const offerRoutesByName: typeof routes.offerRoutesByName = () => undefined;
