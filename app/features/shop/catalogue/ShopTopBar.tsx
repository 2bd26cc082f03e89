import { useRoute } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { type Insets, StyleSheet, View } from 'react-native';

import { navigateTo } from '@/navigation/navigationRef';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { ShopRouteParams } from '../routeParams';
import { isAnyFilterActive, useListFilters } from './useListFilters';
import { useCart } from '../cart/useCart';

const BUTTON_SIZE = 24;
const GAP = 10;

type ShopTopBarProps = PropsWithChildren<{
  title?: string;
  isBackHidden?: boolean;
  hideFiltersButton?: boolean;
}>;

export function ShopTopBar({ title, isBackHidden, hideFiltersButton = false, children }: ShopTopBarProps) {
  const { shop } = useLocale().translations;
  const { items } = useCart();
  return (
    <TopBar
      title={title}
      isBackHidden={isBackHidden}
      titleStyle={styles.title}
      backButtonStyle={!hideFiltersButton && styles.wideBack}
      rightContentStyle={styles.buttons}
    >
      <ShopTopBarButton
        icon={IconEnum.Cart}
        label={shop.cart.title}
        testID="CART_BUTTON"
        hasBadge={Object.keys(items).length > 0}
        onPress={() => navigateTo('ShopCart')}
      />
      {!hideFiltersButton && <TopBarFiltersButton />}
      {children}
    </TopBar>
  );
}

function TopBarFiltersButton() {
  const { carStock } = useLocale().translations;
  const navigation = useAppNavigation();
  const { filters, mode } = (useRoute().params as ShopRouteParams['ProductsList']) ?? {};
  const applied = useListFilters({ filters, mode });
  return (
    <ShopTopBarButton
      icon={IconEnum.Filter}
      label={carStock.filters.filters}
      testID="FILTER_BUTTON"
      hasBadge={applied.selectedCategories.length > 0 || isAnyFilterActive(applied.filters)}
      hitSlop={{ ...UXTapZone, left: 0 }}
      onPress={() => navigation.navigate('ProductFilters', { filters, mode })}
    />
  );
}

interface ShopTopBarButtonProps {
  icon: IconGlyph;
  label: string;
  testID: string;
  hasBadge?: boolean;
  hitSlop?: Insets;
  onPress: () => void;
}

export function ShopTopBarButton({
  icon,
  label,
  hasBadge,
  hitSlop = UXTapZone,
  ...button
}: ShopTopBarButtonProps) {
  const { primary400 } = useAppTheme();
  return (
    <StyledTouchableOpacity {...button} accessibilityLabel={label} activeOpacity={0.3} hitSlop={hitSlop}>
      <Typography icon={icon} size={BUTTON_SIZE} />
      {hasBadge && (
        <View testID={`${button.testID}.BADGE`} style={[styles.badge, { backgroundColor: primary400 }]} />
      )}
    </StyledTouchableOpacity>
  );
}

const SIDE = 2 * BUTTON_SIZE + GAP;

const styles = StyleSheet.create({
  title: { marginLeft: SIDE + GAP, marginRight: SIDE + GAP },
  wideBack: { width: SIDE },
  buttons: { flexDirection: 'row', gap: GAP, marginLeft: 'auto' },
  badge: { position: 'absolute', top: 2, right: 0, width: 8, height: 8, borderRadius: 4 },
});
