import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Divider } from '@/ui/kit/cards/Divider';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Title } from '@/ui/text/Title';

/** `children` are rendered on the right. */
export function GarageTitle({ children }: { children?: ReactNode }) {
  const { myGarage } = useLocale().translations;
  return (
    <>
      <View style={sharedLayoutStyles.rowCenterBetween}>
        <Title level={2}>{myGarage.myGarage}</Title>
        {children}
      </View>
      <Divider />
    </>
  );
}
