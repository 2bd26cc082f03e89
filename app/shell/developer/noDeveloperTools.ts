import type * as stack from './DeveloperStack';
import type * as routes from './routesByName';

// Production builds get this file in place of the two above (`metro.config.js`), and so none of their code.

export const DeveloperStack: typeof stack.DeveloperStack = () => null;

export const offerRoutesByName: typeof routes.offerRoutesByName = () => undefined;
