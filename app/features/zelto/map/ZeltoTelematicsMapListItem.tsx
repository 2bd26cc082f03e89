/*
 * Renders one place of the sheet's list as a card with its name, its description and a button to
 * send it to the car.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getDescriptionFromFeature, getNameFromFeature, type Place } from './places';
import { ZeltoTelematicsSendCoordsButton } from './ZeltoTelematicsSendCoordsButton';

interface ZeltoTelematicsMapListItemProps {
  feature: Place;
  /**
   * Adds the clock icon and changes nothing else, so a place from the history can be sent again.
   */
  isHistory: boolean;
  /**
   * Receives the place after each successful send, also one already in the history, so the owner
   * of the history has to deal with repeats.
   */
  addToHistory: (place: Place) => void;
}

export function ZeltoTelematicsMapListItem({
  feature,
  isHistory,
  addToHistory,
}: ZeltoTelematicsMapListItemProps) {
  const { surface } = useThemedStyles();
  return (
    <View style={[surface, styles.card]}>
      <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap12]}>
        {isHistory && <Typography icon={IconEnum.Time} size={24} colorVariant="secondary400" />}
        <View style={styles.texts}>
          <Typography fontWeight={600}>{getNameFromFeature(feature)}</Typography>
          <Typography size={14} colorVariant="SecondaryText">
            {getDescriptionFromFeature(feature)}
          </Typography>
        </View>
      </View>
      <ZeltoTelematicsSendCoordsButton feature={feature} onSuccess={addToHistory} />
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width left beside the icon, so long names wrap inside the card.
 */
const styles = StyleSheet.create({ card: { padding: 16, gap: 16 }, texts: { flex: 1, gap: 4 } });
