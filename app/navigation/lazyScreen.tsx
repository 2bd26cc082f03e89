import type { ComponentType } from 'react';

import { lazyComponent } from './lazyComponent';
import { ScreenLoadFailure } from './ScreenLoadFailure';
import { ScreenLoading } from './ScreenLoading';

/** A screen whose code is fetched when it is first opened. */
export const lazyScreen = (load: () => Promise<ComponentType>): ComponentType =>
  lazyComponent(load, { Loading: ScreenLoading, Failure: ScreenLoadFailure });
