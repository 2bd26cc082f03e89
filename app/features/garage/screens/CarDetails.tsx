import { getCarByIdQueryKey, useCarByIdQuery } from '@/features/cars/lsCarQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { MoreTooltip, type MoreTooltipOption } from '@/ui/kit/headers/MoreTooltip';
import { Container } from '@/ui/kit/layout/Container';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useRefreshControl } from '@/ui/kit/listStates/useRefreshControl';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { IconEnum } from '@/ui/theme/icons';

import { CarDetailsContent } from '../details/CarDetailsContent';
import { CarPortrait } from '../details/CarPortrait';
import { CarServiceNotices } from '../details/CarServiceNotices';
import { CarTelematicsEntries } from '../details/CarTelematicsEntries';

export function CarDetails() {
  const { myGarage } = useLocale().translations;
  const params = useRouteParams('CarDetails');
  const carId = Number(params.carId);
  const garage = useCarsController({ id: carId, search: params.search });
  const carQuery = useCarByIdQuery(carId);
  const { handleRefresh } = useRefreshControl();
  const { paddingBottom } = useSafeAreaStyles();

  const clientCar = garage.currentClientCar;
  const brandId = params.brandId ?? clientCar?.brandId;
  const vin = clientCar?.vin || carQuery.data?.vin || '';

  return (
    <FullScreenBackLayout
      testID="CAR_DETAILS_SCREEN"
      useScrollView
      contentContainerStyle={paddingBottom}
      refreshControl={<CustomRefreshControl onRefresh={handleRefresh([getCarByIdQueryKey(carId)])} />}
      renderTopBar={
        <TopBar>{carQuery.data && <CarOptions carId={carId} backendId={clientCar?.mainInfo?.id} />}</TopBar>
      }
    >
      <QueryView
        query={carQuery}
        loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
        empty={
          <Empty
            icon={IconEnum.Sadface}
            text={myGarage.serviceBookDownload.noData}
            containerStyle={sharedLayoutStyles.commonList}
          />
        }
      >
        {(car) => (
          <>
            <CarPortrait
              car={car}
              name={clientCar?.mainInfo?.name || clientCar?.carDescr}
              vin={vin}
              brandId={brandId}
              imageUrl={params.imageUrl}
            />
            <Container isFlex={false} style={[sharedLayoutStyles.gap16, sharedLayoutStyles.mv16]}>
              <CarServiceNotices carId={carId} vin={vin} hasServiceEvent={clientCar?.hasServiceEvent} />
              <CarTelematicsEntries
                garage={garage}
                vin={vin}
                carId={carId}
                brandId={brandId}
                dealerPointId={car.dealerPointId ?? undefined}
              />
            </Container>
            <CarDetailsContent carId={carId} car={car} currentClientCar={clientCar} />
          </>
        )}
      </QueryView>
    </FullScreenBackLayout>
  );
}

function CarOptions({ carId, backendId }: { carId: number; backendId?: string }) {
  const { myGarage } = useLocale().translations;
  const navigation = useAppNavigation();
  const options: MoreTooltipOption[] = [
    {
      title: myGarage.carRenamingButton,
      icon: IconEnum.Settings,
      action: () => backendId && navigation.navigate('CarRename', { carId: backendId }),
    },
    {
      title: myGarage.changeLPButton,
      icon: IconEnum.Edit,
      action: () => navigation.navigate('EnterLicensePlate', { carId }),
    },
  ];
  return (
    <MoreTooltip testID="GARAGE.MORE_BUTTON" options={options}>
      <Typography icon={IconEnum.More} size={24} />
    </MoreTooltip>
  );
}
