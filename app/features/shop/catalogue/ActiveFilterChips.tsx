import { StyleSheet, View } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ChipStrip } from '@/ui/kit/cards/ChipStrip';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { getShopActiveFilters, type ShopFilterOptions } from '../filterState/filterConversions';
import type { useListFilters } from '../filterState/useListFilters';

export function ActiveFilterChips({ applied }: { applied: ReturnType<typeof useListFilters> }) {
  const { filters, selectedCategories, saveFilters, saveCategories } = applied;

  const chips = [
    ...selectedCategories.map(({ id, name }) => ({
      key: `category ${id}`,
      label: name,
      remove: () => saveCategories(selectedCategories.filter((other) => other.id !== id)),
    })),
    ...getShopActiveFilters(filters).map(({ code, filterName }) => ({
      key: `option ${code} ${filterName}`,
      label: filterName,
      remove: () => {
        const { [filterName]: _removed, ...value } = filters[code]?.value as ShopFilterOptions;
        saveFilters({ ...filters, [code]: { code, value } });
      },
    })),
  ];
  if (!chips.length) return null;

  return (
    <ChipStrip gap={8} keyboardShouldPersistTaps="handled" style={styles.strip}>
      {chips.map(({ key, label, remove }) => (
        <ProductsActiveFilterItem key={key} label={label} onRemove={remove} />
      ))}
    </ChipStrip>
  );
}

function ProductsActiveFilterItem({ label, onRemove }: { label: string; onRemove: () => void }) {
  const { common } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  return (
    <View style={[sharedLayoutStyles.rowCenter, styles.chip, altBackground]}>
      <Typography size={14} numberOfLines={1} style={styles.label}>
        {label}
      </Typography>
      <StyledTouchableOpacity
        accessibilityLabel={`${common.delete}: ${label}`}
        hitSlop={UXTapZone}
        onPress={onRemove}
      >
        <Typography icon={IconEnum.Close} size={24} />
      </StyledTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { marginBottom: 6 },
  chip: { gap: 4, paddingVertical: 4, paddingLeft: 12, paddingRight: 8, borderRadius: 16 },
  label: { maxWidth: 200 },
});
