import {
  ActivityIndicator as PlatformActivityIndicator,
  type ActivityIndicatorProps as PlatformProps,
} from 'react-native';

import { localizedStrings } from '@/services/locale/localizedStrings';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export interface ActivityIndicatorProps extends PlatformProps {
  colorVariant?: TextColorName;
}

/** The platform's spinner. `color` overrides `colorVariant`. */
export function ActivityIndicator({ colorVariant, color, ...spinnerProps }: ActivityIndicatorProps) {
  const themedStyles = useThemedStyles();
  const variantColor = colorVariant && themedStyles[colorVariant]?.color;
  return (
    <PlatformActivityIndicator
      aria-label={localizedStrings.screenReader.loading}
      {...spinnerProps}
      color={color || variantColor}
    />
  );
}
