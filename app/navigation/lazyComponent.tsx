import { type ComponentType, useEffect, useState } from 'react';

import { withTimeout } from '@/platform/withTimeout';
import { aLogger } from '@/services/logger/aLogger';

const LOAD_TIMEOUT = 30_000;

interface States {
  Loading: ComponentType;
  Failure: ComponentType<{ onRetry: () => void }>;
}

/**
 * A component whose code is fetched when it is first shown. Until then the loading state stands in
 * its place; when the code cannot be had (in the browser it comes over the network) a retry does.
 * From then on it shows at once.
 */
export function lazyComponent<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  { Loading, Failure }: States,
): ComponentType<Props> {
  let Loaded: ComponentType<Props> | undefined;

  return function LazyComponent(props: Props) {
    const [state, setState] = useState<'loading' | 'failed' | 'ready'>(Loaded ? 'ready' : 'loading');

    useEffect(() => {
      if (state !== 'loading') return undefined;
      let isShown = true;
      withTimeout(load(), LOAD_TIMEOUT, 'Code of a component').then(
        (loaded) => {
          Loaded = loaded;
          if (isShown) setState('ready');
        },
        (failure) => {
          aLogger.warn(failure, 'Warning: the code of a component could not be loaded');
          if (isShown) setState('failed');
        },
      );
      return () => {
        isShown = false;
      };
    }, [state]);

    if (Loaded && state === 'ready') return <Loaded {...props} />;
    return state === 'failed' ? <Failure onRetry={() => setState('loading')} /> : <Loading />;
  };
}
