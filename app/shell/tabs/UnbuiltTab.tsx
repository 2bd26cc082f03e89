import { useRoute } from '@react-navigation/native';
import type { ComponentProps } from 'react';

import { StoriesResponsePositionEnum } from '@/api/content/enumerations';
import { UserProfileTopBar } from '@/features/profile/UserProfileTopBar';
import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

const { ProfileHeader } = StoriesResponsePositionEnum;

/** Moves to each tab's own screen with it. The shop gets a top bar of its own. */
const topBars: Partial<Record<string, ComponentProps<typeof UserProfileTopBar>>> = {
  Profile: { storiesPosition: ProfileHeader, isAvatar: false },
};

/** Stands in for a tab's screen that is still to be built, below the top bar that leads on from there. */
export function UnbuiltTab() {
  const topBar = topBars[useRoute().name];
  return <UnbuiltScreen topBar={topBar && <UserProfileTopBar {...topBar} />} />;
}
