import { StyleSheet, View } from 'react-native';

import type { LSServiceHistoryItem } from '@/api/garage/serviceRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getSurveyState } from './getSurveyState';
import { IconLine } from './IconLine';

export function ServiceHistoryItem({ historyItem: visit }: { historyItem: LSServiceHistoryItem }) {
  const { carService, common } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const navigation = useAppNavigation();
  const { WorkOrderId: workOrderId, DateClose, Odometer } = visit;
  const survey = getSurveyState(visit);

  return (
    <View testID="SERVICE_HISTORY.ITEM" style={[styles.card, altBackground]}>
      <StyledTouchableOpacity
        style={styles.facts}
        onPress={() =>
          navigation.navigate('ServiceHistoryDetails', { wid: workOrderId, title: DateClose ?? undefined })
        }
      >
        <View style={sharedLayoutStyles.rowBetween}>
          <Typography fontWeight={700}>{DateClose}</Typography>
          <Typography fontWeight={700}>{formattedPrice(visit.TotalSum)}</Typography>
        </View>
        <IconLine icon={IconEnum.Path} text={Odometer ? `${Odometer} ${common.km}` : Odometer} />
        <IconLine icon={IconEnum.Service} text={visit.DealerDescr} />
        <IconLine icon={IconEnum.Document} text={visit.WorkorderNumber} />
        <IconLine icon={IconEnum.Question} text={visit.Reason} />
        {survey === 'passed' && (
          <View style={sharedLayoutStyles.rowCenterBetween}>
            <Typography size={14} fontWeight={600}>
              {carService.satisfactionSurveyComplete}
            </Typography>
            <Typography icon={IconEnum.Mark} size={24} colorVariant="green200" />
          </View>
        )}
      </StyledTouchableOpacity>
      {survey === 'open' && (
        <ButtonWithText
          text={carService.rateYourVisit}
          styleVariant={ButtonStyleVariantEnum.Secondary}
          style={styles.rate}
          onPress={() => workOrderId && navigation.navigate('CSISurvey', { workOrderId })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16 },
  facts: { gap: 12, padding: 16 },
  rate: { margin: 16, marginTop: 0 },
});
