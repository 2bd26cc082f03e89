import { StyleSheet } from 'react-native';

import type { ClientCar } from '@/features/cars/ClientCar';
import { useScheduledServiceRecordsQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { trackAnalyticsEvent } from '@/services/analytics/analyticsTracking';
import { useLocale } from '@/services/locale/useLocale';
import { Tag } from '@/ui/kit/cards/Tag';

/** A recall, otherwise a booked visit. */
export function CarNotice({ car: { carId, hasServiceEvent } }: { car: ClientCar }) {
  const { car: texts } = useLocale().translations;
  const navigation = useAppNavigation();
  const { data: visits } = useScheduledServiceRecordsQuery();

  if (hasServiceEvent) {
    return (
      <Tag
        text={texts.manufacturerRecall}
        fontSize={14}
        colorVariant="primary400BG"
        labelColorVariant="white"
        containerStyle={styles.notice}
        onPress={() => void trackAnalyticsEvent('press_GarageRecallCard')}
      />
    );
  }
  if (!carId || !visits?.some(({ CarId }) => CarId === carId)) return null;

  const openVisits = () => {
    void trackAnalyticsEvent('press_GarageScheduledServiceCard');
    navigation.navigate('ServiceRecords', { carId });
  };
  return (
    <Tag
      text={texts.serviceScheduled}
      fontSize={14}
      colorVariant="secondary600BG"
      labelColorVariant="AlternativeText"
      containerStyle={styles.notice}
      onPress={openVisits}
    />
  );
}

const styles = StyleSheet.create({
  notice: { alignSelf: 'center', marginBottom: 8, paddingVertical: 8, paddingHorizontal: 16 },
});
