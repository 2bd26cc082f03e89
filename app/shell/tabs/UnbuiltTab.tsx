import { UnbuiltScreen } from '@/navigation/UnbuiltScreen';

/** Stands in for a tab's screen that is still to be built. */
export const UnbuiltTab = () => <UnbuiltScreen />;
