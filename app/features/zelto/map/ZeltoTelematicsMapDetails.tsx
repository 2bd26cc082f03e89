/*
 * Shows the name and description of a chosen place with a button that sends it to the car. A
 * successful send records the place and closes the modal; the cross closes it without recording
 * anything.
 */
import { StyleSheet, View } from 'react-native';

import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { HeaderButton } from '@/ui/kit/buttons/HeaderButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useBottomSheetModal } from '@/ui/map/BottomSheetModal';
import { IconEnum } from '@/ui/theme/icons';

import { getDescriptionFromFeature, getNameFromFeature, type Place } from './places';
import { ZeltoTelematicsSendCoordsButton } from './ZeltoTelematicsSendCoordsButton';

/**
 * Passed to the send button to replace its default layout. As a module constant it stays the same
 * object on every render.
 */
const LARGE_BUTTON = { width: layoutWidth, height: 56, borderRadius: 20, borderWidth: 1 };

interface ZeltoTelematicsMapDetailsProps {
  /**
   * May be undefined; the helpers and the send button receive it as it is.
   */
  feature: Place | undefined;
  addToHistory?: (place: Place) => void;
}

export function ZeltoTelematicsMapDetails({ feature, addToHistory }: ZeltoTelematicsMapDetailsProps) {
  const { common } = useLocale().translations;
  const { dismiss } = useBottomSheetModal();
  return (
    <>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12]}>
        <Typography accessibilityRole="header" size={18} fontWeight={600} style={sharedLayoutStyles.flex}>
          {getNameFromFeature(feature)}
        </Typography>
        <HeaderButton accessibilityLabel={common.close} icon={IconEnum.Cross} onPress={dismiss} />
      </View>
      <Typography colorVariant="SecondaryText" style={styles.description}>
        {getDescriptionFromFeature(feature)}
      </Typography>
      <ZeltoTelematicsSendCoordsButton
        feature={feature}
        layoutStyle={LARGE_BUTTON}
        onSuccess={(place) => {
          // Records the place handed over by the button, not the `feature` prop, and does so
          // before the modal closes. Without `addToHistory` the modal just closes.
          addToHistory?.(place);
          dismiss();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ description: { marginTop: 20, marginBottom: 24 } });
