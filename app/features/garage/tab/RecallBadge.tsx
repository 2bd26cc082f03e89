import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** The manufacturer has recalled this car for a repair. */
export function RecallBadge({ isSmall = false }: { isSmall?: boolean }) {
  const { car } = useLocale().translations;
  const { yellow100BG } = useThemedStyles();
  const size = isSmall ? 26 : 40;
  return (
    <View
      accessible
      role="img"
      aria-label={car.manufacturerRecall}
      style={[sharedLayoutStyles.center, yellow100BG, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <Typography icon={IconEnum.ServiceMode} size={isSmall ? 16 : 24} colorVariant="black" />
    </View>
  );
}
