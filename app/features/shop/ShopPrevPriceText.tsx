import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';

import { useShopThemedStyles } from './useShopThemedStyles';

/** A struck-through price. It stands inside the text of the present one, whose size it takes. */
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
