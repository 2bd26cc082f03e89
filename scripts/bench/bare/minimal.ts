/*
 * Starts the bare app alone, with no further libraries.
 */
import { registerRootComponent } from 'expo';

import { BareApp } from './BareApp';

registerRootComponent(BareApp);
