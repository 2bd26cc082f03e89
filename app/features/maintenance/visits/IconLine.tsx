import { View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';

export const IconLine = ({ icon, text }: { icon: IconGlyph; text?: string | number | null }) => (
  <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12]}>
    <Typography icon={icon} size={24} />
    <Typography size={14} style={sharedLayoutStyles.flex}>
      {text}
    </Typography>
  </View>
);
