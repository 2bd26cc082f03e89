/*
 * Shows the car at the top of the checkout, with its version, color, picture and price. Everything
 * comes from the `car` prop, and parts whose data is missing are left out.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';

import type { StockCar } from './useStockCar';
import { ColorInfo } from '../car/ColorInfo';

/** In Russian in both languages. */
const HEADING = 'Ваш автомобиль';

/**
 * The price and its prompt appear only once the vehicle is there, while the heading and the title
 * do not wait for it.
 */
export function CheckoutCarCard({ car }: { car: StockCar }) {
  const { checkout, formatString } = useLocale().translations;
  // The empty defaults keep "undefined" out of the price prompt and let `toUpperCase` run before
  // the model name is known.
  const { vehicle, title, brandName = '', modelName = '', year = '', version, exterior, media } = car;
  // Prefers the second media entry and takes the first if there is no second. With two entries
  // index 1 is used, with a single one index 0, and with none there is no picture.
  const picture = (media?.[1] ?? media?.[0])?.data.file?.url;

  return (
    <View style={[sharedLayoutStyles.gap12, sharedLayoutStyles.mb12]}>
      <Typography accessibilityRole="header" size={20} fontWeight={600}>
        {HEADING}
      </Typography>
      <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap12]}>
        <View style={[sharedLayoutStyles.flexSameSize, sharedLayoutStyles.gap4]}>
          <Typography fontWeight={500}>{title}</Typography>
          <Typography size={14}>{version?.name}</Typography>
          {!!exterior?.color && <ColorInfo color={exterior.color}>{exterior.name}</ColorInfo>}
        </View>
        {!!picture && (
          <ResizableImage
            file={picture}
            contentFit="cover"
            style={[sharedLayoutStyles.flexSameSize, styles.picture]}
          />
        )}
      </View>
      {vehicle && (
        <>
          <Typography size={32} fontWeight={600}>
            {formattedPrice(vehicle.price)}
          </Typography>
          <Typography size={12}>
            {formatString(checkout.pricePrompt.prompt, brandName, modelName.toUpperCase(), year)}
          </Typography>
        </>
      )}
    </View>
  );
}

/**
 * The height is fixed and `contentFit` is "cover", so the picture fills its box and is cropped
 * rather than distorted.
 */
const styles = StyleSheet.create({ picture: { height: 100, borderRadius: 12 } });
