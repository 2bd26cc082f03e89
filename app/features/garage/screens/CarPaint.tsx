import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';

import { useBackendModelsQuery } from '@/features/cars/modelQueries';
import { useLocale } from '@/services/locale/useLocale';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { carPaintDefaultValues } from '../carPaint/carPaintForm';
import { CarPaintBottomSheet } from '../carPaint/order/CarPaintBottomSheet';
import { Showroom } from '../carPaint/Showroom';
import { useCarPaintPage } from '../carPaint/useCarPaintPage';
import { useCarStickersQuery } from '../carPaint/useCarStickersQuery';

/** The only model that the web page supports. */
const MODEL_NAME = 'X12';

export function CarPaint() {
  const { common } = useLocale().translations;
  const { commonBackground } = useThemedStyles();
  const form = useForm({ defaultValues: carPaintDefaultValues, mode: 'onTouched' });

  const models = useBackendModelsQuery();
  const carModel = models.data?.find(({ name }) => name?.toUpperCase() === MODEL_NAME);
  const stickers = useCarStickersQuery(carModel?.id);
  const page = useCarPaintPage(form, stickers.data);

  if (!carModel || !stickers.data?.length) {
    return (
      <FullScreenBackLayout useEffectsTheme={false}>
        <QueryView
          query={stickers}
          needs={[models]}
          loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
          empty={<Empty text={common.nothingFound} containerStyle={sharedLayoutStyles.flex} />}
        />
      </FullScreenBackLayout>
    );
  }

  return (
    <FormProvider {...form}>
      <View style={[sharedLayoutStyles.flex, commonBackground]} testID="CAR_PAINT_SCREEN">
        <Showroom page={page} stickers={stickers.data} />
        <CarPaintBottomSheet carModel={carModel} />
      </View>
    </FormProvider>
  );
}
