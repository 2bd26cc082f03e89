import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { ConnectLSBrandSection } from './ConnectLSBrandSection';

/** For a choice of the user's cars that has none: mostly the link to the dealer system is missing or has run out. */
export function CarLinkOffer({ model }: { model?: string }) {
  const { formatString, myGarage } = useLocale().translations;
  return (
    <View testID="CAR_LINK_OFFER" style={[sharedLayoutStyles.gap16, sharedLayoutStyles.mb16]}>
      <Typography accessibilityRole="alert">
        {model ? formatString(myGarage.noLinkedModel, model) : myGarage.noLinkedCar}
      </Typography>
      <ConnectLSBrandSection iconSize={ButtonIconSizeEnum.Small} />
    </View>
  );
}
