import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';

export interface ShortTechLabelProps {
  text?: string | null;
  icon: IconGlyph;
  style?: StyleProp<ViewStyle>;
}

export function ShortTechLabel({ text, icon, style }: ShortTechLabelProps) {
  const { common } = useLocale().translations;
  return (
    <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8, style]}>
      <Typography icon={icon} size={20} colorVariant="SecondaryText" />
      <Typography size={14} lineHeight="lh20" style={sharedLayoutStyles.flex}>
        {text || common.noData}
      </Typography>
    </View>
  );
}
