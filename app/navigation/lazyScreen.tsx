import { type ComponentType, useEffect, useState } from 'react';

import { aLogger } from '@/services/logger/aLogger';
import { withTimeout } from '@/services/utils/withTimeout';

import { ScreenLoadFailure } from './ScreenLoadFailure';
import { ScreenLoading } from './ScreenLoading';

const LOAD_TIMEOUT = 30_000;

/**
 * A screen whose code is fetched when it is first opened. Until then the loading state fills its
 * place; when the code cannot be had (in the browser it comes over the network) a retry does.
 * Later visits show the screen at once.
 */
export function lazyScreen(load: () => Promise<ComponentType>): ComponentType {
  let Screen: ComponentType | undefined;

  return function LazyScreen() {
    const [state, setState] = useState<'loading' | 'failed' | 'ready'>(Screen ? 'ready' : 'loading');

    useEffect(() => {
      if (state !== 'loading') return undefined;
      let isShown = true;
      withTimeout(load(), LOAD_TIMEOUT, 'Screen code').then(
        (loaded) => {
          Screen = loaded;
          if (isShown) setState('ready');
        },
        (failure) => {
          aLogger.warn(failure, 'Warning: the code of a screen could not be loaded');
          if (isShown) setState('failed');
        },
      );
      return () => {
        isShown = false;
      };
    }, [state]);

    if (Screen && state === 'ready') return <Screen />;
    return state === 'failed' ? <ScreenLoadFailure onRetry={() => setState('loading')} /> : <ScreenLoading />;
  };
}
