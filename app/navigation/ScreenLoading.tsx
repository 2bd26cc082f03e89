import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** Shown while the code of a screen is loading. */
export function ScreenLoading() {
  const { commonBackground } = useThemedStyles();
  return <Empty isLoading containerStyle={[sharedLayoutStyles.flex, commonBackground]} />;
}
