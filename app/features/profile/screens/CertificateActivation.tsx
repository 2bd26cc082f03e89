import { useForm, FormProvider, useController } from 'react-hook-form';

import { UserCertificateStatusEnum } from '@/api/users/enumerations';
import { extractCarImageOrFallback, getCarImagesRequestParam } from '@/features/cars/carImages/carImageMap';
import { useManyCarImagesQuery } from '@/features/cars/carImages/queries';
import { useLSCarsMergedQuery, useLSUserCarsQuery } from '@/features/cars/lsCarQueries';
import { CarLinkOffer } from '@/features/garage/tab/brands/CarLinkOffer';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { UserCertificatesApi } from '@/services/backend/registry/users';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { getFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { aLogger } from '@/services/logger/aLogger';
import { makeOnce } from '@/services/query/makeOnce';
import { readRecord } from '@/services/query/responses';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useSend } from '@/ui/kit/requests/useSend';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';

import { type ActivationForm, CertificateCarItem } from '../certificates/CertificateCarItem';
import { getCertificatesQueryKey } from '../queries';

const { Active, Used } = UserCertificateStatusEnum;

/** No response: look up whether the certificate is active. A retry would fail, as it can be activated only once. */
async function findActivated(id: string) {
  const certificate = readRecord(await UserCertificatesApi.userCertificateControllerFind(id));
  const isActivated = certificate.status === Active || certificate.status === Used;
  return isActivated ? certificate : undefined;
}

export function CertificateActivation() {
  const { id } = useRouteParams('CertificateActivation');
  const { certificates: texts, errorBoundary } = useLocale().translations;
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const { close } = useSafeNavigation();
  const showError = useErrorToast();
  const carsQuery = useLSUserCarsQuery();
  const cars = Object.values(carsQuery.data ?? {});
  // The merged records contain the model and colour, which are needed to find the pictures.
  const { mergedLsCars: details = {} } = useLSCarsMergedQuery();
  const { data: pictures } = useManyCarImagesQuery(getCarImagesRequestParam(Object.values(details)), {
    enabled: Object.keys(details).length > 0,
  });
  const form = useForm<ActivationForm>({ defaultValues: { vin: '' } });
  const { error } = useController({
    control: form.control,
    name: 'vin',
    rules: requiredValidationRule,
  }).fieldState;

  const { send, isSending } = useSend(
    (values: ActivationForm) =>
      makeOnce<unknown>(
        () => UserCertificatesApi.userCertificateControllerActivate(String(id), values),
        () => findActivated(String(id)),
      ),
    {
      refreshes: [getCertificatesQueryKey()],
      onSuccess: close,
      onFailure: (cause) => {
        aLogger.error(new Error('Error activating the certificate', { cause }));
        showError(getFailureText(cause, errorBoundary.title));
      },
    },
  );

  return (
    <FullScreenBackLayout
      testID="CERTIFICATE_ACTIVATION"
      title={texts.activate}
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap16]}
    >
      <Typography>{texts.selectCar}</Typography>
      <ErrorMessage message={error?.message} />
      <FormProvider {...form}>
        <FlatList
          role="radiogroup"
          data={cars}
          keyExtractor={({ CarId }) => String(CarId)}
          contentContainerStyle={sharedLayoutStyles.gap8}
          extraData={pictures}
          renderItem={({ item }) => (
            <CertificateCarItem
              {...item}
              picture={extractCarImageOrFallback(details[item.VinNumber] ?? {}, pictures)}
            />
          )}
          ListEmptyComponent={<CarLinkOffer query={carsQuery} loading={<Empty isLoading />} />}
        />
      </FormProvider>
      <ButtonWithText
        text={texts.activate}
        isLoading={carsQuery.isLoading || isSending}
        disabled={cars.length === 0 || isSending}
        onPress={() => void form.handleSubmit((values) => send(values))()}
      />
    </FullScreenBackLayout>
  );
}
