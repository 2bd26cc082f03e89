/*
 * Shows a tariff as a card that can be pressed, either in a list of offers with its duration or as
 * a tariff of the car with its end date. The car is taken from the route params and passed on with
 * each navigation. By default, a press leads to the order form. The cancel link does not cancel
 * anything itself: it opens the support form with the cancellation topic.
 */
import { StyleSheet, View } from 'react-native';

import type { CurrentTariffResponse, TariffResponse } from '@/api/telematics/tariffRecords';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { formatDate } from '@/services/utils/dates';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Button } from '@/ui/kit/buttons/Button';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { uiKitSharedStyles } from '@/ui/theme/sharedStyles';

import { describeDuration, describePrice, TariffStatus } from './tariffRules';
import { TariffText } from './TariffText';
import { ZavozTelematicsSupportTopicsEnum } from '../frame/supportTopics';
import { zavozSharedStyles } from '../frame/zavozSharedStyles';

/**
 * Shared by the card and the cancel link, which is positioned separately and has to line up with
 * the content of the card.
 */
const PADDING = 28;

interface ZavozTelematicsTariffItemProps {
  tariff: TariffResponse;
  /** Set for a tariff that the car already has or has booked. */
  detail?: CurrentTariffResponse;
  /**
   * If missing or empty, `tariff.service` is shown instead.
   */
  name?: string;
  /** Shows the duration instead of the end date. */
  isList?: boolean;
  /**
   * Shows a note on the card and turns the default press into a no-op. It has no effect on a
   * custom `onPress`.
   */
  isAlreadyActivated?: boolean;
  /**
   * The link takes the bottom right corner, where the note for `isAlreadyActivated` is also drawn,
   * so the two should not be shown together.
   */
  hideCancelTariff?: boolean;
  /**
   * Shows a spinner and marks the card as busy, but does not block presses. A caller that must not
   * be called twice has to guard its own `onPress`.
   */
  isLoading?: boolean;
  /** By default, opens the order form unless the tariff is already active. */
  onPress?: () => void;
}

/** Needs a screen with `vin` in its route params. */
export function ZavozTelematicsTariffItem({
  tariff,
  detail,
  name,
  isList = false,
  isAlreadyActivated = false,
  hideCancelTariff = false,
  isLoading = false,
  onPress,
}: ZavozTelematicsTariffItemProps) {
  const { dateLocale, translations } = useLocale();
  const texts = translations.telematics.zavozTariffs;
  const { navigate } = useAppNavigation();
  const { vin, carId } = useRouteParams('ZavozTariff');

  const endText = formatDate(detail?.to, 'PPP', dateLocale);
  // Needs `detail`, so a plain offer has no cancel link. A tariff that is booked but not paid has
  // none either.
  const isCancellable = !hideCancelTariff && detail?.status === TariffStatus.Active;

  // The check belongs to this default handler, so a custom `onPress` replaces it as well.
  const order = () => {
    if (!isAlreadyActivated) navigate('ZavozTariffOrder', { vin, tariff, carId });
  };
  // Passes no `carId`: the support screen gets the VIN and the topic.
  const cancel = () =>
    navigate('ZavozTelematicsSupport', { vin, subjectType: ZavozTelematicsSupportTopicsEnum.CancelTariff });

  return (
    <View testID={`TARIFF.${tariff.code}`}>
      <Button
        aria-busy={isLoading}
        styleVariant={ButtonStyleVariantEnum.Black}
        style={[zavozSharedStyles.card, styles.card]}
        onPress={onPress ?? order}
      >
        <View style={styles.row}>
          <TariffText size={20} fontWeight={600} numberOfLines={1} style={sharedLayoutStyles.flex}>
            {name || tariff.service}
          </TariffText>
          <TariffText size={14}>{isList ? describeDuration(tariff.duration) : endText}</TariffText>
        </View>
        <View style={styles.row}>
          <TariffText>{describePrice(tariff)}</TariffText>
          {isLoading && <ActivityIndicator size={16} colorVariant="primary400" />}
          {isAlreadyActivated && (
            <TariffText
              size={14}
              textAlign="right"
              style={[sharedLayoutStyles.flex, uiKitSharedStyles.opacity50]}
            >
              {texts.alreadyActivated}
            </TariffText>
          )}
        </View>
      </Button>
      {isCancellable && (
        // Placed above the card, not inside it: screen readers cannot focus elements inside a button.
        <StyledTouchableOpacity hitSlop={UXTapZone} style={styles.cancel} onPress={cancel}>
          <TariffText size={14} style={styles.link}>
            {texts.cancelTariff}
          </TariffText>
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

/**
 * The link is placed relative to the outer view, not to the card: 28 from the right and 28 + 2 =
 * 30 from the bottom. `row` copies the shared style and sets its own gap after it.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'column',
    alignItems: 'stretch',
    gap: 32,
    paddingVertical: PADDING,
    paddingHorizontal: PADDING,
  },
  row: { ...sharedLayoutStyles.rowCenterBetween, gap: 12 },
  cancel: { position: 'absolute', right: PADDING, bottom: PADDING + 2 },
  link: { textDecorationLine: 'underline' },
});
