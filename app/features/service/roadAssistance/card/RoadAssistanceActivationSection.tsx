import { View, StyleSheet } from 'react-native';

import type { VidodCardResponse } from '@/api/users/userCarRecords';
import { useMaintenanceListByVinQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { useFormatDay } from '@/features/maintenance/useFormatDay';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useAppConfigQuery } from '@/services/appConfig/queries';
import { AppConfigKeyEnum } from '@/services/constants/appConfig';
import { useLocale } from '@/services/locale/useLocale';
import { useQueryState } from '@/services/query/useQueryState';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { Waiting } from '../../information/Waiting';
import { useRoadAssistanceCardTaskByIdQuery } from '../queries';
import { getCardActivation } from './getCardActivation';

/** A button that orders or renews a card, or the reason why this is not possible. */
export function RoadAssistanceActivationSection({ card }: { card?: VidodCardResponse | null }) {
  const params = useRouteParams('RoadAssistance');
  const { translations } = useLocale();
  const { myGarage, formatString } = translations;
  const texts = translations.carService.roadsideAssistanceCommon;
  const navigation = useAppNavigation();
  // The default text colour of disabled buttons is hard to read, but this text is important.
  const { SecondaryText } = useThemedStyles();
  const formatDay = useFormatDay();
  // Endless loop: do not refetch the car lists here, because the screen unmounts this section while they load.
  const car = useCarsController({ id: params.carId, search: params.search || undefined }).currentClientCar;
  const task = useRoadAssistanceCardTaskByIdQuery(car?.mainInfo?.id);
  const visits = useMaintenanceListByVinQuery(car?.vin);
  const isZirirOpen = useAppConfigQuery().data?.[AppConfigKeyEnum.ZirirActivationStatus]?.isAvailable;
  const state = useQueryState(task, visits);
  if (state.status !== 'ready') return <Waiting state={state} isCompact />;

  const renewalDay = formatDay(task.data?.startDate);
  const facts = { brand: params.brand, car, card, task: task.data, visits: visits.data, isZirirOpen };
  const activation = getCardActivation(facts);

  switch (activation) {
    case 'renewalFailed':
      return (
        <View>
          <Typography colorVariant="red300" textAlign="center" style={sharedLayoutStyles.mt16}>
            {formatString(texts.renewFailure, renewalDay)}
          </Typography>
          <ButtonWithText
            styleVariant={ButtonStyleVariantEnum.Black}
            text={translations.support.writeToDevelopers}
            style={sharedLayoutStyles.mv16}
            onPress={() => navigation.navigate('WriteToDevelopers')}
          />
        </View>
      );
    case 'renewalScheduled':
      return (
        <ButtonWithText
          disabled
          text={formatString(texts.activeExtension, renewalDay)}
          textStyle={SecondaryText}
          style={styles.notice}
        />
      );
    case 'earned':
    case 'newCar':
      return (
        <ButtonWithText
          text={card ? myGarage.renewCard : myGarage.activate}
          style={sharedLayoutStyles.mv16}
          onPress={() =>
            navigation.navigate(
              'RoadAssistanceForm',
              activation === 'earned' ? { ...params, isRenew: !!card } : params,
            )
          }
        />
      );
    case 'unavailable':
      return card ? (
        <Typography fontWeight={700} textAlign="center" style={sharedLayoutStyles.mb16}>
          {texts.prolongationCondition}
        </Typography>
      ) : (
        <Typography size={14} textAlign="center">
          {myGarage.vidod.promotionNotAvailable}
        </Typography>
      );
  }
}

const styles = StyleSheet.create({ notice: { marginVertical: 16, paddingVertical: 12 } });
