import { StyleSheet, View } from 'react-native';

import type { ShopTreeCategoryResponse } from '@/api/shop/catalogRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { FoldingSection } from '../catalogue/FoldingSection';

interface CategoryChoiceProps {
  category: ShopTreeCategoryResponse;
  /** Of all categories, not of this one alone. */
  chosen: ShopTreeCategoryResponse[];
  onChange: (chosen: ShopTreeCategoryResponse[]) => void;
}

/** A category, of which only the children can be chosen. */
export function CategoryChoice({ category, chosen, onChange }: CategoryChoiceProps) {
  const { common } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const children = category.children ?? [];

  const renderBox = (key: string, label: string, group: ShopTreeCategoryResponse[]) => {
    const others = chosen.filter(({ id }) => !group.some((member) => member.id === id));
    return (
      <Checkbox
        key={key}
        isGroup
        label={label}
        value={group.length > 0 && chosen.length - others.length === group.length}
        onChange={(isOn) => onChange(isOn ? [...others, ...group] : others)}
      />
    );
  };

  return (
    <FoldingSection title={category.name} size={14}>
      <View style={[styles.list, secondary300BC]}>
        {renderBox('all', common.selectAll, children)}
        {children.map((child) => renderBox(`child ${child.id}`, child.name, [child]))}
      </View>
    </FoldingSection>
  );
}

const styles = StyleSheet.create({ list: { gap: 12, marginBottom: 8, paddingTop: 12, borderTopWidth: 1 } });
