import { layoutPadding } from '@/services/constants/layout';

/** Bottom padding that clears the system's navigation bar. */
export const getBottomInset = (insets: { bottom: number }, extra = layoutPadding): number =>
  insets.bottom + extra;
