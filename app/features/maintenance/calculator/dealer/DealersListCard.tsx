/*
 * Draws one dealer of the list: a summary with name, brand, price and address, then phone numbers
 * to dial and a button. The sheet and the search view both use it, and they share `getDealerKey`
 * for the list keys. The card holds no state and reports taps through its callbacks.
 */
import { StyleSheet, View } from 'react-native';

import { ContactLink } from '@/features/dealers/contacts/ContactLink';
import type { PricedDealerPoint } from '@/features/dealers/points/DealerMapPoint';
import { dial } from '@/navigation/openLink';
import { BrandCodesEnum } from '@/services/constants/brands';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { getDealerAddress, getDealerPhones, getDealerWorkingStatusLegacy } from '@/services/utils/dealers';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

interface DealersListCardProps {
  point: PricedDealerPoint;
  isPicker: boolean;
  onClick: () => void;
  /**
   * If it is absent, the summary is plain content and does not react to taps.
   */
  onTitleClick?: () => void;
}

/**
 * Falls through on any empty value, including an id of 0: a dealer with `DealerPointId` 0 and
 * `DealerCode` "A1" gets the key "A1". The address is the last resort.
 */
export const getDealerKey = ({ data }: PricedDealerPoint) =>
  String(data.DealerPointId || data.DealerCode || data.Address);

/**
 * Kept apart from the card because it is rendered either inside a touchable or on its own.
 */
function Summary({ point }: { point: PricedDealerPoint }) {
  // The dot is green for a dealer that is open now. It has the primary colour both for a closed
  // dealer and for one whose working status is not known.
  const { arvelPrimary400, lunaroPrimary400, green200, primary400 } = useAppTheme();
  const { Address, BrandId, Descr, cost } = point.data;
  const location = getDealerAddress(point);
  // With any other brand id the Arvel icon is shown; without an id, or with 0, there is no icon at
  // all.
  const isLunaro = BrandId === BrandCodesEnum.Lunaro;

  return (
    <View style={sharedLayoutStyles.gap4}>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
        <View
          style={[
            styles.dot,
            { backgroundColor: getDealerWorkingStatusLegacy(point.data)?.isOpen ? green200 : primary400 },
          ]}
        />
        <Typography size={14} fontWeight={600} style={sharedLayoutStyles.flex}>
          {Descr || Address}
        </Typography>
        {!!BrandId && (
          <Typography
            icon={isLunaro ? IconEnum.Lunaro32 : IconEnum.ARVEL32}
            size={24}
            color={isLunaro ? lunaroPrimary400 : arvelPrimary400}
          />
        )}
      </View>
      <Typography size={14} fontWeight={600}>
        {cost}
      </Typography>
      {location && (
        <Typography size={14}>{[location.city, location.address].filter(Boolean).join('\n')}</Typography>
      )}
    </View>
  );
}

/**
 * The button's text depends on the mode: it offers to choose the dealer in a picker and to see
 * more elsewhere. What the tap does is up to `onClick` in both cases.
 */
export function DealersListCard({ point, isPicker, onClick, onTitleClick }: DealersListCardProps) {
  const { arvel, common } = useLocale().translations;
  const { secondary300 } = useAppTheme();
  return (
    <View style={[styles.card, { borderBottomColor: secondary300 }]} testID="DEALER_PRICE_CARD">
      {onTitleClick ? (
        <StyledTouchableOpacity onPress={onTitleClick}>
          <Summary point={point} />
        </StyledTouchableOpacity>
      ) : (
        <Summary point={point} />
      )}
      {getDealerPhones(point)?.map((phone) => (
        <ContactLink key={phone} size={14} text={phone} onPress={() => dial(phone)} />
      ))}
      <ButtonWithText
        style={sharedLayoutStyles.mt24}
        styleVariant={ButtonStyleVariantEnum.Secondary}
        text={isPicker ? arvel.choseDealer : common.more}
        onPress={onClick}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: layoutPadding, paddingTop: 16, paddingBottom: 20, borderBottomWidth: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
