import { View } from 'react-native';

import { useUserCarsMaintenancesQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { CsiStatusIdEnum } from '@/features/maintenance/csiStatus';
import { getSurveyState } from '@/features/maintenance/visits/getSurveyState';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

/** Opens the survey of a visit. Only the first visit with an available survey counts, whatever its type. */
export function VisitSurveyButton({ carId }: { carId: number }) {
  const { carService } = useLocale().translations;
  const navigation = useAppNavigation();
  const visit = useUserCarsMaintenancesQuery(carId).data?.find(
    ({ CsiStatusId }) => Number(CsiStatusId) === CsiStatusIdEnum.Available,
  );
  if (!visit || getSurveyState(visit) !== 'open') return null;

  const { WorkOrderId: workOrderId, DateOpen } = visit;
  return (
    <ButtonWithIcon
      leftIcon={IconEnum.Service}
      onPress={() => workOrderId && navigation.navigate('CSISurvey', { workOrderId })}
    >
      <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.gap4]}>
        <ButtonText doNotFlex textAlign="left" fontWeight={600}>
          {carService.csiFeedbackAction}
        </ButtonText>
        <ButtonText doNotFlex textAlign="left" size={14}>
          {DateOpen}
        </ButtonText>
      </View>
    </ButtonWithIcon>
  );
}
