import type { ComponentType } from 'react';

import { lazyComponent } from './lazyComponent';
import { ScreenLoadFailure } from './ScreenLoadFailure';
import { ScreenLoading } from './ScreenLoading';

/** A screen whose code is loaded when it is first opened: `lazyScreen(() => import('./screens/About'), 'About')`. */
export const lazyScreen = <Name extends string>(
  load: () => Promise<Record<NoInfer<Name>, ComponentType>>,
  name: Name,
): ComponentType =>
  lazyComponent(async () => (await load())[name], { Loading: ScreenLoading, Failure: ScreenLoadFailure });
