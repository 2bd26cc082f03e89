/*
 * Shows one open survey as a card with a button that leads to the screen for its type. Each type
 * is opened by a different id: the car for 'ssi', the work order for 'csi' and the survey's own id
 * otherwise.
 */
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { SurveyCard } from './SurveyCard';
import type { OpenSurveyItem } from '../../openSurveys';

/**
 * Used for display alone, as the number in the bonus label.
 */
const PURCHASE_SURVEY_BONUS = 500;

export function SurveysOpenListItem({ id, type, name, carId, wid }: OpenSurveyItem) {
  const { appSurvey, shop, formatString } = useLocale().translations;
  const navigation = useAppNavigation();

  // If a dealer survey lacks its car or work order id, the press does nothing, because those
  // screens are opened by that id.
  const open = () => {
    if (type === 'ssi') return carId && navigation.navigate('SSISurvey', { lsCarId: carId });
    if (type === 'csi') return wid && navigation.navigate('CSISurvey', { workOrderId: wid });
    return navigation.navigate('Survey', { id });
  };

  // False for the other types, which leaves the corner empty.
  const bonus = type === 'ssi' && (
    <Typography colorVariant="green200">
      +{formatString(shop.createOrder.bonuses, PURCHASE_SURVEY_BONUS)}
    </Typography>
  );

  return (
    <SurveyCard type={type} corner={bonus}>
      <Typography size={20} style={sharedLayoutStyles.flex}>
        {name}
      </Typography>
      <ButtonWithText
        text={appSurvey.take}
        accessibilityLabel={`${appSurvey.take}: ${name}`}
        size={14}
        style={styles.button}
        onPress={open}
      />
    </SurveyCard>
  );
}

const styles = StyleSheet.create({
  button: { height: 36, minHeight: 36, paddingVertical: 0, paddingHorizontal: 16 },
});
