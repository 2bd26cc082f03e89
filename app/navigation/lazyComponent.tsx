import { type ComponentType, useEffect, useState } from 'react';

import { withTimeout } from '@/platform/withTimeout';
import { aLogger } from '@/services/logger/aLogger';

const LOAD_TIMEOUT_MS = 30_000;

interface States {
  Loading: ComponentType;
  Failure: ComponentType<{ onRetry: () => void }>;
}

/**
 * Like `React.lazy`, with a retry: the code is loaded when the component is first rendered. Until then `Loading` is
 * shown, and `Failure` when loading fails (in the browser the code comes over the network).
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
      withTimeout(load(), LOAD_TIMEOUT_MS, 'Code of a component').then(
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
