import { RefreshControl } from 'react-native';

import type { PullToRefreshProps } from './types';

export function PullToRefresh({ spinnerLabel: _, ...props }: PullToRefreshProps) {
  return <RefreshControl {...props} />;
}
