import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** Fills the screen while its code is on the way. */
export function ScreenLoading() {
  const { commonBackground } = useThemedStyles();
  return <Empty isLoading containerStyle={[sharedLayoutStyles.flex, commonBackground]} />;
}
