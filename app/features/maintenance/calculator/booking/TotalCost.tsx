/*
 * Draws one row with a caption from the locale and the price of the maintenance. The caption takes
 * all the free width, which pushes the larger, bold price to the opposite edge.
 */
import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { calculatorTOSharedStyles } from '../calculatorTOSharedStyles';

/**
 * The row formats `price` but adds nothing to it, so the caller has to pass the final sum.
 */
export function TotalCost({ price }: { price: number }) {
  const { costStep } = useLocale().translations.calculatorTO;
  const { secondary300BC } = useThemedStyles();
  return (
    <View
      style={[
        calculatorTOSharedStyles.totalCost,
        sharedLayoutStyles.rowCenter,
        sharedLayoutStyles.gap12,
        secondary300BC,
      ]}
    >
      <Typography style={sharedLayoutStyles.flex}>{costStep.totalCost}</Typography>
      <Typography size={20} fontWeight={700} testID="CALCULATOR_TO.TOTAL">
        {formattedPrice(price)}
      </Typography>
    </View>
  );
}
