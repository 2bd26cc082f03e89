import { useRoute } from '@react-navigation/native';
import { memo, type PropsWithChildren } from 'react';
import { type Insets, StyleSheet, View } from 'react-native';

import { navigateTo } from '@/navigation/navigationRef';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useCart } from '../cart/useCart';
import { isAnyFilterActive } from '../filterState/filterConversions';
import { useListFilters } from '../filterState/useListFilters';
import type { ShopRouteParams } from '../routeParams';

const BUTTON_SIZE = 24;
const GAP = 10;

type ShopTopBarProps = PropsWithChildren<{
  title?: string;
  isBackHidden?: boolean;
  hideFiltersButton?: boolean;
}>;

export function ShopTopBar({ title, isBackHidden, hideFiltersButton = false, children }: ShopTopBarProps) {
  return (
    <TopBar
      title={title}
      isBackHidden={isBackHidden}
      titleStyle={styles.title}
      backButtonStyle={!hideFiltersButton && styles.wideBack}
      rightContentStyle={styles.buttons}
    >
      <TopBarCartButton testID="CART_BUTTON" />
      {!hideFiltersButton && <TopBarFiltersButton testID="FILTER_BUTTON" />}
      {children}
    </TopBar>
  );
}

const TopBarCartButton = memo(function TopBarCartButton({ testID }: { testID: string }) {
  const { shop } = useLocale().translations;
  const { items } = useCart();
  return (
    <ShopTopBarButton
      icon={IconEnum.Cart}
      label={shop.cart.title}
      testID={testID}
      hasBadge={Object.keys(items).length > 0}
      onPress={() => navigateTo('ShopCart')}
    />
  );
});

const TopBarFiltersButton = memo(function TopBarFiltersButton({ testID }: { testID: string }) {
  const { carStock } = useLocale().translations;
  const navigation = useAppNavigation();
  const { filters, mode } = (useRoute().params as ShopRouteParams['ProductsList']) ?? {};
  const applied = useListFilters({ filters, mode });
  return (
    <ShopTopBarButton
      icon={IconEnum.Filter}
      label={carStock.filters.filters}
      testID={testID}
      hasBadge={applied.selectedCategories.length > 0 || isAnyFilterActive(applied.filters)}
      hitSlop={{ ...UXTapZone, left: 0 }}
      onPress={() => navigation.navigate('ProductFilters', { filters, mode })}
    />
  );
});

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
  return (
    <StyledTouchableOpacity {...button} accessibilityLabel={label} activeOpacity={0.3} hitSlop={hitSlop}>
      <Typography icon={icon} size={BUTTON_SIZE} />
      {hasBadge && <TopBarBadge testID={`${button.testID}.BADGE`} />}
    </StyledTouchableOpacity>
  );
}

const TopBarBadge = memo(function TopBarBadge({ testID }: { testID: string }) {
  return <View testID={testID} style={[styles.badge, useThemedStyles().primary400BG]} />;
});

const SIDE = 2 * BUTTON_SIZE + GAP;

const styles = StyleSheet.create({
  title: { marginLeft: SIDE + GAP, marginRight: SIDE + GAP },
  wideBack: { width: SIDE },
  buttons: { flexDirection: 'row', gap: GAP, marginLeft: 'auto' },
  badge: { position: 'absolute', top: 2, right: 0, width: 8, height: 8, borderRadius: 4 },
});
