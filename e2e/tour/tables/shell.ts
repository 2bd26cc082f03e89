import type { ShellRouteParams } from '@/navigation/routeParams';

import type { TourTable } from '../stop';

export const shellTour: TourTable<ShellRouteParams> = {
  // The splash screen is only visible while the app starts.
  Bootstrap: { isTransient: true, act: (page) => page.reload(), shows: { testId: 'BOOTSTRAP_COVER' } },
  Tabs: { params: { screen: 'Profile' }, shows: 'VERA2024' },
  Test: { shows: { testId: 'TEST_SCREEN' } },
};
