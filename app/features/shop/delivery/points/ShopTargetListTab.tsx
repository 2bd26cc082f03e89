import { StyleSheet } from 'react-native';

import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { RecyclingList } from '@/ui/kit/lists/RecyclingList';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { usePointSearch } from './cityPoints';
import { NoPoints } from './NoPoints';
import { ShopTargetDetails } from './ShopTargetDetails';
import { ShopTargetSearchInput } from './ShopTargetSearchInput';
import type { ShopPickupPoint } from '../../queries/deliveryQueries';

export function ShopTargetListTab() {
  const target = useRouteParams('ShopOrderTargetConfig')?.target;
  return target ? <ShopTargetDetails target={target} /> : <PointList />;
}

const renderRow = ({ item }: { item: ShopPickupPoint }) => <ShopTargetListItem item={item} />;

function PointList() {
  const { paddingBottom } = useSafeAreaStyles();
  const { points, found, search, fieldProps } = usePointSearch();
  return (
    <>
      <ShopTargetSearchInput {...fieldProps} />
      <RecyclingList
        key={search}
        data={found}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderRow}
        ListEmptyComponent={<NoPoints points={points} />}
        keyboardDismissMode="on-drag"
        contentContainerStyle={paddingBottom}
      />
    </>
  );
}

function ShopTargetListItem({ item }: { item: ShopPickupPoint }) {
  const { formatString, shop } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const navigation = useAppNavigation();
  const open = () => {
    if (navigation.isFocused()) navigation.push('ShopOrderTargetConfig', { target: item });
  };

  return (
    <StyledTouchableOpacity style={[styles.row, secondary300BC]} onPress={open}>
      <Typography size={18} fontWeight={600}>
        {item.address}
      </Typography>
      <Typography size={18}>{item.schedule}</Typography>
      {!!item.transit && (
        <Typography size={18}>{formatString(shop.createOrder.delivaryPeriod, item.transit)}</Typography>
      )}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({ row: { padding: 16, gap: 12, borderBottomWidth: 1 } });
