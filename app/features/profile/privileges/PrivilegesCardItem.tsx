import { View, StyleSheet } from 'react-native';

import type { UserPrivilegeCodesResponse } from '@/api/users/UserPrivilegesApi';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { COLORS } from '@/ui/theme/palettes';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { CoffeeBackdrop, CoffeeLogo, RestaurantBackdrop, RestaurantLogo } from './vendorPictures';
import { formatRussianDate } from '../formatRussianDate';

export const privilegeBrandNames: Partial<Record<string, string>> = {
  coffee_stars: 'Stars Coffee',
  pinskiy: 'Pinskiy & co',
};

interface PrivilegesCardItemProps {
  item: UserPrivilegeCodesResponse;
  /** On the "PrivilegeCode" screen, where the card cannot be tapped. */
  isDetail?: boolean;
}

export function PrivilegesCardItem({ item, isDetail = false }: PrivilegesCardItemProps) {
  const { common } = useLocale().translations;
  const { primary100, secondary200, secondary300 } = useAppTheme();
  const { commonBackground } = useThemedStyles();
  const navigation = useAppNavigation();
  const { vendor, name, image } = item;
  const brandName = privilegeBrandNames[vendor] ?? '';
  const usedAt = item.codes?.find((code) => code.usedAt)?.usedAt;

  return (
    <StyledTouchableOpacity
      testID={`PRIVILEGE.${item.id}`}
      disabled={isDetail || !!usedAt}
      style={[styles.card, isDetail && styles.openBelow]}
      onPress={() => navigation.navigate('PrivilegeCode', { privilegeInfo: item })}
    >
      <View style={[sharedLayoutStyles.rowCenterBetween, styles.header]}>
        {vendor === 'pinskiy' ? (
          <View style={sharedLayoutStyles.mr12}>
            <RestaurantLogo name={brandName} />
          </View>
        ) : (
          <>
            <View style={styles.logo}>{vendor === 'coffee_stars' && <CoffeeLogo />}</View>
            <Typography fontWeight={600} colorVariant="white" style={sharedLayoutStyles.flex}>
              {brandName}
            </Typography>
          </>
        )}
        <View style={[styles.pill, { backgroundColor: primary100 }]}>
          <Typography fontWeight={600} textAlign="center" numberOfLines={1}>
            {name}
          </Typography>
        </View>
      </View>
      <View style={[styles.body, { backgroundColor: secondary200 }]}>
        {vendor === 'coffee_stars' && <CoffeeBackdrop />}
        {vendor === 'pinskiy' && <RestaurantBackdrop />}
        {image && (
          <ResizableImage file={image.fullUrlOriginal} contentFit="contain" style={StyleSheet.absoluteFill} />
        )}
      </View>
      {!!usedAt && (
        <>
          <View style={[styles.cover, { backgroundColor: secondary300 }]} />
          <View style={[styles.used, commonBackground]}>
            <Typography>
              {common.used}: {formatRussianDate(usedAt, 'dd.MM.yy')}
            </Typography>
          </View>
        </>
      )}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 16, overflow: 'hidden' },
  openBelow: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  header: { gap: 8, padding: 12, backgroundColor: COLORS.secondary700 },
  logo: { width: 24, height: 24 },
  pill: { flex: 1, padding: 8, borderRadius: 16 },
  body: { height: 144 },
  cover: { ...StyleSheet.absoluteFill, opacity: 0.7 },
  used: { position: 'absolute', left: 12, bottom: 12, padding: 8, borderRadius: 16 },
});
