/*
 * Books a service visit. The screen loads the cars, a middle component waits until they are in
 * their final order, and only then is the form mounted, because it preselects the first car. The
 * form combines the cars with separately loaded dealers and service categories, tells the user
 * which fields are still missing, and sends the visit through `useBookingSubmit`.
 */
import { useState } from 'react';
import { FormProvider, useWatch } from 'react-hook-form';

import type { ClientCar } from '@/features/cars/ClientCar';
import { useServiceCategoriesQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { labelCars } from '@/features/cars/getCarName';
import { useCarsController } from '@/features/cars/useCarsController';
import { ChooseDealerInput } from '@/features/dealers/ChooseDealerInput';
import { useExternalDealerPointsListQuery } from '@/features/dealers/queries';
import { ConnectLSBrandSection } from '@/features/garage/tab/brands/ConnectLSBrandSection';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { licensePlatePattern, licensePlateValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { useLicencePlateField } from '@/services/utils/inputs';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { FormField } from '@/ui/kit/forms/FormField';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { ListStateEmpty, listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { ChooseServiceCategoryInput } from '../booking/ChooseServiceCategoryInput';
import { useBookingForm } from '../booking/useBookingForm';
import { useBookingSubmit } from '../booking/useBookingSubmit';
import { VisitMoment } from '../booking/VisitMoment';
import { replacePastTime } from '../booking/visitMoments';

export function ScheduleService() {
  const { myGarage } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  // An empty search becomes undefined and counts as no search. With a search, only the matching
  // cars are offered, and the hint to connect a brand is left out when none is found.
  const search = useRouteParams('ScheduleService')?.search || undefined;
  const { general, lsCarsInfiniteQuery } = useCarsController({ search });
  const nothing = (
    <>
      <ListStateEmpty icon={IconEnum.Sadface} title={myGarage.carsNotFound} />
      {!search && <ConnectLSBrandSection iconSize={ButtonIconSizeEnum.Small} />}
    </>
  );

  // Emptiness is judged by `general.cars`, the same list that the form receives, and not by the
  // raw pages of the query.
  return (
    <FullScreenBackLayout
      useKeyboardAwareScrollView
      fixTitleOverflow
      useEffectsTheme={false}
      title={myGarage.scheduleService}
      testID="SCHEDULE_SERVICE"
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.pt16]}
    >
      <QueryView
        query={lsCarsInfiniteQuery}
        loading={listStateLoader}
        empty={nothing}
        isEmpty={() => general.cars.length === 0}
      >
        {() => <BookingForm cars={general.cars} areCarsInOrder={!general.areCarsLoading} />}
      </QueryView>
    </FullScreenBackLayout>
  );
}

function BookingForm({ cars, areCarsInOrder }: { cars: readonly ClientCar[]; areCarsInOrder: boolean }) {
  // The form preselects the first car, so wait until the cars are sorted, but only once: keep it during refetches.
  const [isReady, setIsReady] = useState(areCarsInOrder);
  // Setting state while rendering makes React render again at once, without showing the loader
  // first. The `!isReady` check stops this from looping. `isReady` never goes back to false, so a
  // refetch does not unmount the form and lose what was typed.
  if (areCarsInOrder && !isReady) setIsReady(true);
  return isReady ? <BookingFields cars={cars} /> : listStateLoader;
}

function BookingFields({ cars }: { cars: readonly ClientCar[] }) {
  const { about, carService, formatString, myGarage } = useLocale().translations;
  const plateField = useLicencePlateField();
  const { notificationTitle, dealerPointId } = useRouteParams('ScheduleService') ?? {};
  const dealersQuery = useExternalDealerPointsListQuery();
  const dealers = dealersQuery.data;
  const categories = useServiceCategoriesQuery().data;
  // The form hook gets the dealers as they are, which is undefined until they have loaded.
  const { form, brand, findCar, chooseCar } = useBookingForm(cars, dealers);
  const { send, isSending } = useBookingSubmit(notificationTitle);

  const { control, formState, handleSubmit } = form;
  // Watched, not read once, so that the button and the hint follow the field.
  const hasDealer = !!useWatch({ control, name: 'location' });
  // Without the list, the requested dealer cannot be set, and the visit would be booked at another one.
  const needsDealer = dealers ? dealers.length > 0 : !!dealerPointId;
  // The dealer is checked here in addition to `isValid`, so the button follows `needsDealer` in
  // the same render in which the list arrives. While the dealers load, sending is blocked.
  const isComplete = formState.isValid && !dealersQuery.isLoading && (hasDealer || !needsDealer);

  // The values arrive in the order of the names, so both arrays must be changed together.
  const [chosenCar, plate, typedMileage, chosenCategory] = useWatch({
    control,
    name: ['car', 'licencePlate', 'mileage', 'service_category'],
  });
  // Each entry is a field label or false, and the false ones are dropped. If only the dealer and
  // the mileage are open, the hint lists these two labels, joined by a comma. The conditions
  // repeat the form's rules, so a new required field needs an entry here too.
  const missing = [
    !chosenCar && carService.auto,
    !licensePlatePattern.test(plate) && myGarage.vehicleRegistration,
    needsDealer && !hasDealer && carService.dealer,
    !typedMileage && carService.mileage,
    !chosenCategory && carService.typeOfRepair,
  ].filter(Boolean);

  // `handleSubmit` calls this only after the form's rules have passed.
  const submit = handleSubmit(
    ({ car: carId, service_category: categoryId, licencePlate, location, mileage, date, body }) => {
      const car = findCar(carId);
      // The form stores only ids. Without a matching car or a category there is nothing to book,
      // so nothing is sent.
      if (!car || !categoryId) return;
      // The categories come from their own query and may not be there. The chosen id alone is then
      // enough to go on.
      const category = categories?.find(({ CategoryId }) => CategoryId === categoryId) ?? {
        CategoryId: categoryId,
      };
      // The chosen time may have passed while the form was open, so it is checked again at the
      // moment of sending. The result is written back, so the form shows the same time that is
      // sent.
      const moment = replacePastTime(date);
      form.setValue('date', moment);
      void send({
        car,
        category,
        location,
        mileage,
        date: moment,
        licensePlate: licencePlate,
        comment: body,
      });
    },
  );

  // The provider passes the form to children such as `VisitMoment`, which gets no `control` prop.
  // In the car field, `chooseCar` stands after the spread props and replaces the field's own
  // `onChange`, so it is responsible for storing the new car in the form. The `required` rule of
  // the dealer turns into false when no dealer is needed, which switches it off. The button is
  // disabled while a request is running, so a second tap does not send the visit twice.
  return (
    <FormProvider {...form}>
      <FormField
        showsError={false}
        control={control}
        name="car"
        rules={{ required: carService.pleaseFillInRequestReason }}
        label={carService.auto}
        renderControl={(field) => (
          <Dropdown
            {...field}
            options={labelCars(cars)}
            labelField="label"
            valueField="carId"
            testID="CAR.DROPDOWN"
            onChange={chooseCar}
          />
        )}
      />
      <FormField
        control={control}
        name="licencePlate"
        rules={licensePlateValidationRule}
        label={myGarage.vehicleRegistration}
        {...plateField}
      />
      <FormField
        control={control}
        name="location"
        rules={{ required: needsDealer && carService.selectDealer }}
        label={carService.dealer}
        component={(field) => <ChooseDealerInput {...field} brand={brand} dealers={dealers} />}
      />
      <QueryView isCompact query={dealersQuery} loading={null} />
      <FormField
        control={control}
        name="mileage"
        rules={{ required: carService.pleaseFillInRequestReason }}
        label={carService.mileage}
        mask="9999999"
        keyboardType="numeric"
        testID="MILEAGE_INPUT"
      />
      <ChooseServiceCategoryInput control={control} testID="SERVICE_CATEGORY" />
      <VisitMoment testID="SCHEDULE_SERVICE" />
      <FormField
        control={control}
        name="body"
        label={carService.additionalComments}
        testID="COMMENT_INPUT"
        component={(field) => <Textarea {...field} />}
      />
      <Spacer />
      {missing.length > 0 && (
        <Typography size={14}>{formatString(carService.stillMissing, missing.join(', '))}</Typography>
      )}
      <ButtonWithText
        text={about.send}
        disabled={!isComplete || isSending}
        isLoading={isSending}
        style={sharedLayoutStyles.mt24}
        onPress={() => void submit()}
      />
    </FormProvider>
  );
}
