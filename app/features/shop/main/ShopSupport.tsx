/*
 * Renders a block of contact options for shop customers: one row for each phone in the imported
 * list, then an email link. A press on a row hands its number to the dialling helper, while a
 * press on the email builds a mailto link for the link helper. The numbers come from a module and
 * the address from the build configuration, so the block fetches nothing and keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { dial, tryToOpenLink } from '@/navigation/openLink';
import { buildConfig } from '@/services/config/buildConfig';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { shopSupportPhones } from '../shopSupportPhones';

/**
 * Space between neighbouring rows, and the source of the tap areas too: 12 leaves 6 for each of
 * two facing rows, so they meet without crossing.
 */
const GAP = 12;
/** Larger tap areas would overlap. */
const TAP_ZONE = GAP / 2;

const email = buildConfig.REACT_SHOP_SUPPORT_EMAIL;

export function ShopSupport() {
  const { shop } = useLocale().translations;
  const { altBackground } = useAppTheme();
  return (
    <View style={[styles.block, { backgroundColor: altBackground }]}>
      <Typography size={14}>{shop.support}</Typography>
      {shopSupportPhones.map((phone) => (
        <StyledTouchableOpacity
          key={phone}
          hitSlop={TAP_ZONE}
          style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}
          onPress={() => dial(phone)}
        >
          <Typography icon={IconEnum.Phone} size={20} />
          <Typography>{phone}</Typography>
        </StyledTouchableOpacity>
      ))}
      <StyledTouchableOpacity hitSlop={TAP_ZONE} onPress={() => void tryToOpenLink(`mailto:${email}`)}>
        <Typography colorVariant="primary300">{email}</Typography>
      </StyledTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: GAP, padding: 16, borderRadius: 20 } });
