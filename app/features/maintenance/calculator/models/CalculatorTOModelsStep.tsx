/*
 * Renders the step where the user picks a car in one of three ways: one of their own cars, a model
 * of the chosen brand, or a VIN to search for. The brand picker and the cards change the shared
 * calculator form, and `useWatch` reads back the values that mark the selected card and enable the
 * button. A typed VIN goes through `useVinLookup`, which fills in the form and moves to the next
 * step itself once the car is found. One image query serves the cards of both lists.
 */
import { useWatch } from 'react-hook-form';
import { ScrollView, View } from 'react-native';

import { getCarImagesRequestParam } from '@/features/cars/carImages/carImageMap';
import { useManyCarImagesQuery } from '@/features/cars/carImages/queries';
import { useCarsController } from '@/features/cars/useCarsController';
import { BrandNames } from '@/services/constants/brands';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FormField } from '@/ui/kit/forms/FormField';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { calculatorTOSharedStyles } from '../calculatorTOSharedStyles';
import { CalculatorTOModelCard, CalculatorTOOwnCarCard } from './CalculatorTOModelCard';
import { useVinLookup } from './useVinLookup';
import { useCalculatorForm } from '../calculatorForm';
import { useCalculatorTOModelsQuery } from '../queries';
import type { StepProps } from '../steps';

export function CalculatorTOModelsStep({ setNextStep }: StepProps) {
  const { calculatorTO, common } = useLocale().translations;
  const texts = calculatorTO.modelsStep;
  const { PrimaryText } = useAppTheme();
  const { marginBottomHorizontal } = useSafeAreaStyles();
  const { control, change } = useCalculatorForm();
  // Subscribes to these four fields so that the selection below follows the form. An own car sets
  // `modelId` as well as `carId`, so a model card counts as selected only while `carId` is empty.
  const [vinSearch, brand, modelId, carId] = useWatch({
    control,
    name: ['vinSearch', 'brand', 'modelId', 'carId'],
  });

  const models = useCalculatorTOModelsQuery(brand);
  const { cars, areCarsLoading } = useCarsController({ includeTelematicsCars: false }).general;
  // Gives each model the shape of a car, so that a single image request covers both lists. A model
  // has no VIN, and its first version stands for the whole family.
  const modelsAsCars = (models.data ?? []).map(({ FamilyId, CarVersions }) => ({
    vin: '',
    familyId: FamilyId,
    versionId: CarVersions?.[0]?.VersionId,
  }));
  const pictured = [...cars, ...modelsAsCars];
  // With neither cars nor models there is nothing to ask for, so the query waits until one of the
  // lists has arrived.
  const images = useManyCarImagesQuery(getCarImagesRequestParam(pictured), { enabled: pictured.length > 0 });
  // `models.data` is undefined while the list is loading. The lookup accepts that and then fetches
  // the list itself.
  const { error, isLookingUp, clearError, lookUp } = useVinLookup(models.data, setNextStep);
  const cardProps = { imagesMap: images.data, setNextStep };

  // A filled VIN field takes priority over a selected card: the button then starts the lookup
  // instead of going straight on. Picking the current brand again changes nothing, which keeps the
  // chosen model, while another brand clears `modelId` in the same change. Families without
  // versions are left out, because the next step can't be completed without a version.
  return (
    <>
      <ScrollView
        contentContainerStyle={[calculatorTOSharedStyles.contentContainer, sharedLayoutStyles.pt8]}
        keyboardShouldPersistTaps="handled"
        testID="CALCULATOR_TO_1_SCREEN"
      >
        <BrandPicker
          isNotNullable
          value={brand}
          setValue={(chosen) => chosen !== brand && change({ modelId: null, brand: chosen })}
        />
        <Typography size={18} style={sharedLayoutStyles.mv16}>
          {texts.title}
        </Typography>
        <FormField
          control={control}
          name="vinSearch"
          label={texts.vinPlaceholder}
          description={texts.vinHint}
          error={error}
          errorStyle={!error && { color: PrimaryText }}
          autoCapitalize="characters"
          autoCorrect={false}
          onChange={clearError}
          onSubmitEditing={() => vinSearch && lookUp()}
        />
        <View style={[sharedLayoutStyles.gap12, sharedLayoutStyles.mv16]}>
          {(models.isLoading || areCarsLoading) && listStateLoader}
          {cars.map((car) => (
            <CalculatorTOOwnCarCard key={car.vin} {...cardProps} car={car} isSelected={car.carId === carId} />
          ))}
          <QueryView isCompact query={models} loading={null}>
            {(list) =>
              list
                .filter(({ CarVersions }) => CarVersions?.length)
                .map((model) => (
                  <CalculatorTOModelCard
                    key={`${model.BrandId} ${model.FamilyId}`}
                    {...cardProps}
                    isSelected={!carId && model.FamilyId === modelId && BrandNames[model.BrandId] === brand}
                    model={model}
                  />
                ))
            }
          </QueryView>
        </View>
      </ScrollView>
      <ButtonWithText
        disabled={!vinSearch && !modelId}
        isLoading={isLookingUp}
        style={[marginBottomHorizontal, sharedLayoutStyles.mt8]}
        text={common.continue}
        onPress={vinSearch ? lookUp : setNextStep}
      />
    </>
  );
}
