import { useState } from 'react';
import type { RefreshControlProps } from 'react-native';

import { PullToRefresh } from '@/platform/pullToRefresh';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { retryFailedSections } from '@/ui/kit/boundaries/SectionErrorBoundary';
import { useAppTheme } from '@/ui/theme/useAppTheme';

export interface CustomRefreshControlProps extends Omit<RefreshControlProps, 'refreshing' | 'onRefresh'> {
  /** The spinner is shown until the returned promise settles. A rejection is ignored. */
  onRefresh: () => unknown;
  /** Keeps the spinner visible for longer. */
  refreshing?: boolean;
}

/** For the prop `refreshControl` of lists and scroll views. */
export function CustomRefreshControl({
  onRefresh,
  refreshing = false,
  ...refreshControlProps
}: CustomRefreshControlProps) {
  const { primary400 } = useAppTheme();
  const [isRunning, setIsRunning] = useState(false);

  const handleRefresh = async () => {
    setIsRunning(true);
    retryFailedSections();
    try {
      await onRefresh();
    } catch {
      // Ignored: the screen keeps its previous data.
    } finally {
      setIsRunning(false);
    }
  };

  return (
    <PullToRefresh
      {...refreshControlProps}
      colors={[primary400]}
      spinnerLabel={localizedStrings.screenReader.loading}
      tintColor={primary400}
      refreshing={isRunning || refreshing}
      onRefresh={handleRefresh}
    />
  );
}
