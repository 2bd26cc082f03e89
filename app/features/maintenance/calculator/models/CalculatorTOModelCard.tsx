/*
 * Draws the cards from which the user picks a car for the calculation, either a model of the
 * catalogue or a car of their own. Both kinds share the look of `Card` and differ in where the
 * picture comes from and in what a tap writes. A tap first puts the choice into the form and then
 * opens the next step, so that step finds the new values.
 */
import { StyleSheet, View } from 'react-native';

import type { LSCalculatorCarFamily } from '@/api/garage/calculatorRecords';
import { type CarImagesMap, extractCarImageOrFallback } from '@/features/cars/carImages/carImageMap';
import { CarPicture } from '@/features/cars/carImages/CarPicture';
import type { ClientCar } from '@/features/cars/ClientCar';
import { getCarName } from '@/features/cars/getCarName';
import { useCarByIdQuery } from '@/features/cars/lsCarQueries';
import { BrandNames } from '@/services/constants/brands';
import { layoutWidth } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { chooseModel, chooseOwnCar } from './carChoice';
import { useCalculatorForm } from '../calculatorForm';
import { useCalculatorTOModelsQuery } from '../queries';
import type { StepProps } from '../steps';

interface CardProps extends StepProps {
  imagesMap: CarImagesMap | undefined;
  isSelected: boolean;
}

/**
 * Knows nothing about the form; the two exported cards give it a name, a picture and an action.
 * The picture is hidden from screen readers because the name already says what the card is.
 */
function Card({
  name,
  picture,
  isSelected,
  onPress,
}: {
  name?: string | null;
  picture?: string;
  isSelected: boolean;
  onPress: () => void;
}) {
  const { primary300, secondary700 } = useAppTheme();
  return (
    <StyledTouchableOpacity
      aria-pressed={isSelected}
      style={[styles.card, { backgroundColor: isSelected ? primary300 : secondary700 }]}
      onPress={onPress}
    >
      <View aria-hidden style={styles.pictureBox}>
        <CarPicture contentFit="contain" style={StyleSheet.absoluteFill} uri={picture} />
      </View>
      <Typography
        keepsWords
        size={20}
        fontWeight={600}
        colorVariant={TextColorEnum.Alternative}
        style={styles.name}
      >
        {name}
      </Typography>
    </StyledTouchableOpacity>
  );
}

export function CalculatorTOModelCard({
  model,
  imagesMap,
  isSelected,
  setNextStep,
}: CardProps & { model: LSCalculatorCarFamily }) {
  const { change } = useCalculatorForm();
  const { BrandId, FamilyId, ImageUrl } = model;
  // `ImageUrl` can hold either an address or the image data itself. Text that does not start with
  // "http" is taken as base64 of a PNG and gets the matching prefix. This picture is used when the
  // images map yields none.
  const ownPicture = ImageUrl
    ? ImageUrl.startsWith('http')
      ? ImageUrl
      : `data:image/png;base64,${ImageUrl}`
    : undefined;
  return (
    <Card
      isSelected={isSelected}
      name={model.Descr}
      picture={extractCarImageOrFallback({ brandId: BrandId, familyId: FamilyId }, imagesMap) ?? ownPicture}
      onPress={() => {
        change(chooseModel(FamilyId));
        setNextStep();
      }}
    />
  );
}

export function CalculatorTOOwnCarCard({
  car,
  imagesMap,
  isSelected,
  setNextStep,
}: CardProps & { car: ClientCar }) {
  const { change, getValues } = useCalculatorForm();
  // Loads the models of this car's brand, which may differ from the brand now set in the form. A
  // brand id without a name gives null.
  const families = useCalculatorTOModelsQuery(BrandNames[Number(car.brandId)] || null);
  // The car in the list is not relied on for the colour, so the details are queried for each card.
  const detail = useCarByIdQuery(car.carId);
  return (
    <Card
      isSelected={isSelected}
      name={getCarName(car)}
      // No picture until the colour is known: it would show the car in a wrong colour.
      picture={
        detail.isLoading
          ? undefined
          : extractCarImageOrFallback({ ...car, colorId: detail.data?.colorId }, imagesMap)
      }
      onPress={() => {
        // The form is read at the time of the tap, so the choice is based on its current values.
        // `families.data` is undefined if the models have not arrived by then.
        change(chooseOwnCar(car, families.data, getValues()));
        setNextStep();
      }}
    />
  );
}

/**
 * The picture box takes the right half of the layout width and is scaled by 1.5 about its centre,
 * so it reaches past the card by a quarter of its size on each outer side. `overflow: 'hidden'`
 * cuts that off at the rounded corners. The limit of 42% keeps the name mostly on the left, beside
 * the picture.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'center', minHeight: 125, padding: 20, borderRadius: 20, overflow: 'hidden' },
  pictureBox: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: layoutWidth / 2,
    transform: [{ scale: 1.5 }],
  },
  name: { maxWidth: '42%' },
});
