import { layoutPadding } from '@/services/constants/layout';

/** Bottom padding, so that the system's navigation bar covers nothing. */
export const getBottomInset = (insets: { bottom: number }, extra = layoutPadding): number =>
  insets.bottom + extra;
