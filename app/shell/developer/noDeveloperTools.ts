import type * as stack from './DeveloperStack';
import type * as log from './logTap';
import type * as routes from './routesByName';

// Production builds get this file in place of those above (`metro.config.js`), and so none of their code.

export const DeveloperStack: typeof stack.DeveloperStack = () => null;

export const offerLog: typeof log.offerLog = () => undefined;

export const offerRoutesByName: typeof routes.offerRoutesByName = () => undefined;
