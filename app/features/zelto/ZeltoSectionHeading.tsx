import { View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { Divider } from '@/ui/kit/cards/Divider';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { staticZeltoTelematicsSharedStyles } from './zeltoTelematicsSharedStyles';

export function ZeltoSectionHeading({ children }: { children: string }) {
  return (
    <View style={sharedLayoutStyles.mt32}>
      <Typography size={20} fontWeight={600} accessibilityRole="header">
        {children}
      </Typography>
      <Divider style={staticZeltoTelematicsSharedStyles.divider} />
    </View>
  );
}
