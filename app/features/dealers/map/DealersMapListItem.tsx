/*
 * Renders a dealer either as a tile in the list or, with `isNotListItem`, as the content of a card
 * with contacts. The route params of the map decide what the button does: with
 * `backPickerToScreen` it hands the dealer's point id back to that screen, otherwise it opens the
 * details. `Summary` draws the upper part in both forms, with a dot for today's status and the
 * brand icons.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { ExternalDealerResponse } from '@/api/users/ExternalDealersApi';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { BrandCodesEnum } from '@/services/constants/brands';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { COLORS, LUNARO_COLORS } from '@/ui/theme/palettes';
import type { BrandConfigEnum } from '@/ui/theme/themeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DealerContactItems } from '../contacts/DealerContactItem';
import { getDealerName, getDealerPointId, hasBrandCode } from '../points/externalDealers';
import { getDealerWorkingStatus } from '../points/workingHours';
import { useReturnDealer } from '../useReturnDealer';

/**
 * A dealer with both brands gets both icons in this order, whatever the order in its own data.
 */
const brandGlyphs = [
  { code: BrandCodesEnum.Arvel, icon: IconEnum.ARVEL32, color: COLORS.primary400 },
  { code: BrandCodesEnum.Lunaro, icon: IconEnum.Lunaro32, color: LUNARO_COLORS.primary400 },
];

interface DealersMapListItemProps {
  item: ExternalDealerResponse;
  selectedBrand: BrandConfigEnum;
  /**
   * Without it, the summary is drawn as plain content that cannot be pressed.
   */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Rendered as the card of the chosen dealer, with the contacts. */
  isNotListItem?: boolean;
}

export function DealersMapListItem({
  item,
  selectedBrand,
  onPress,
  containerStyle,
  isNotListItem,
}: DealersMapListItemProps) {
  const { common, dealers } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const { navigate } = useAppNavigation();
  // The params may be missing. The empty object then leaves `backPickerToScreen` undefined, and
  // the button leads to the details.
  const { backPickerToScreen, isTabScreen, additionalParams } = useRouteParams('DealersMap') ?? {};
  const returnDealer = useReturnDealer();

  const proceed = () => {
    // The id to return comes from `code`, not from `item.id`: the code "12" returns 12.
    const pointId = getDealerPointId(item);
    // `additionalParams` are passed on to an ordinary screen but left out for a tab screen.
    if (!backPickerToScreen) navigate('DealerDetails', { type: 'infotech', dealer: item, selectedBrand });
    else if (pointId) returnDealer(backPickerToScreen, pointId, isTabScreen ? undefined : additionalParams);
  };

  return (
    <View style={[!isNotListItem && [styles.tile, altBackground], containerStyle]}>
      {onPress ? (
        // Not around the whole item: screen readers cannot focus a button inside a pressable.
        <StyledTouchableOpacity style={styles.reachToEdges} onPress={onPress}>
          <Summary dealer={item} />
        </StyledTouchableOpacity>
      ) : (
        <Summary dealer={item} />
      )}
      {isNotListItem && <DealerContactItems dealer={item} />}
      <ButtonWithText
        text={backPickerToScreen ? dealers.picker.pickDealer : common.details}
        disabled={!item.id}
        styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
        style={sharedLayoutStyles.mt24}
        onPress={proceed}
      />
    </View>
  );
}

function Summary({ dealer }: { dealer: ExternalDealerResponse }) {
  const { translations } = useLocale();
  const { green200BG, primary400BG } = useThemedStyles();
  // When this is null, the dot has the same color as on a day off but gets no label, so screen
  // readers are not told a status.
  const today = getDealerWorkingStatus(dealer, translations);

  return (
    <View style={sharedLayoutStyles.gap4}>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
        <View
          {...(today && { role: 'img', 'aria-label': today.text })}
          style={[styles.dot, today?.isOpen ? green200BG : primary400BG]}
        />
        <Typography size={14} fontWeight={700} style={sharedLayoutStyles.flex}>
          {getDealerName(dealer)}
        </Typography>
        {brandGlyphs
          .filter(({ code }) => hasBrandCode(dealer, code))
          .map(({ code, icon, color }) => (
            <Typography key={code} icon={icon} size={24} color={color} />
          ))}
      </View>
      <Typography size={12} colorVariant="SecondaryText">
        {dealer.address}
      </Typography>
    </View>
  );
}

/**
 * Shared by two styles: the negative margin of the summary cancels the padding of the tile, and
 * its own padding of 16 restores it. The press area reaches the top and side edges while the
 * content stays in place.
 */
const TILE_PADDING = 16;

const styles = StyleSheet.create({
  tile: { padding: TILE_PADDING, borderRadius: 20 },
  reachToEdges: { margin: -TILE_PADDING, padding: TILE_PADDING },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
