/*
 * Shows a car as a row with its picture, name and VIN, and leaves room for an element on the right
 * and content below. The row is built once and then placed in a touchable or in a plain view,
 * depending on `disabled` and `onPress`. `rightElement` and `children` stay outside the touchable,
 * so they can have their own press handling.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { type CarImagesMap, extractCarImageOrFallback } from '@/features/cars/carImages/carImageMap';
import { CarPicture } from '@/features/cars/carImages/CarPicture';
import type { ClientCar } from '@/features/cars/ClientCar';
import { getCarName } from '@/features/cars/getCarName';
import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import {
  StyledTouchableOpacity,
  type StyledTouchableOpacityProps,
} from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** Space on the left for the checkbox or radio button. */
const CHOICE_WIDTH = 36;

/**
 * `children` is left out of the inherited props because here it means the content below the car,
 * not the content of the touchable.
 */
interface CarListItemCardProps extends Omit<StyledTouchableOpacityProps, 'children'> {
  car: ClientCar;
  carsImages?: CarImagesMap;
  /**
   * Accepts false, so that a caller can write `condition && <Element />`.
   */
  rightElement?: ReactElement | false | null;
  /** Rendered below the car. */
  children?: ReactNode;
}

/** Pressable only with `onPress` and `disabled={false}`. Otherwise it can be the label of a radio button. */
export function CarListItemCard({
  car,
  carsImages,
  rightElement,
  children,
  disabled = true,
  style,
  ...touchableProps
}: CarListItemCardProps) {
  const { common } = useLocale().translations;
  const { altBackground, secondary300BC } = useThemedStyles();

  // Both wrappers use this style, so the row looks the same whether it can be pressed or not.
  const rowStyle = [sharedLayoutStyles.rowCenter, sharedLayoutStyles.flex, sharedLayoutStyles.gap8];
  const row = (
    <>
      <View style={[sharedLayoutStyles.center, styles.frame, altBackground]}>
        <CarPicture
          uri={extractCarImageOrFallback(car, carsImages)}
          contentFit="contain"
          style={styles.picture}
        />
      </View>
      <View style={sharedLayoutStyles.flex}>
        <Typography fontWeight={600} numberOfLines={1}>
          {getCarName(car)}
        </Typography>
        <Typography size={12} colorVariant="SecondaryText">{`${common.vin}: ${car.vin}`}</Typography>
      </View>
    </>
  );

  // The plain view gets `testID` explicitly, while the touchable gets it with the other props, so
  // tests find the row in both cases. `style` goes to the outer card, not to the touchable.
  return (
    <View style={[styles.card, car.isTelematicsOnly && secondary300BC, style]}>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
        {!disabled && touchableProps.onPress ? (
          <StyledTouchableOpacity {...touchableProps} style={rowStyle}>
            {row}
          </StyledTouchableOpacity>
        ) : (
          <View testID={touchableProps.testID} style={rowStyle}>
            {row}
          </View>
        )}
        {rightElement}
      </View>
      {children}
    </View>
  );
}

/**
 * Each card has the 2-point border, though it is transparent at first. A telematics-only car just
 * colours it, so its content does not shift. The picture is 24 points wider than its frame, and
 * the hidden overflow cuts off the excess.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    width: layoutWidth - CHOICE_WIDTH,
    marginLeft: 8,
    padding: 4,
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: 'transparent',
    borderRadius: 12,
  },
  frame: { width: 48, height: 48, borderRadius: 8, overflow: 'hidden' },
  // The pictures have wide margins, and the car is in their lower half.
  picture: { width: 72, height: 48, marginTop: -8 },
});
