import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';

import { useShopThemedStyles } from './useShopThemedStyles';

/** Render it inside the `Typography` of the current price: it inherits the font size. */
export function ShopPrevPriceText({ value }: { value: number }) {
  const { prevPrice } = useShopThemedStyles();
  return (
    <>
      <Typography size={null} fontWeight={null} textAlign={null} style={prevPrice}>
        {formattedPrice(value)}
      </Typography>
      {'  '}
    </>
  );
}
