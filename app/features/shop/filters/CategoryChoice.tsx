/*
 * Renders a category as an accordion with a checkbox for each child and one for all of them. It
 * holds no selection itself: each tick computes the complete new selection, including other
 * categories, and hands it to the parent.
 */
import { StyleSheet } from 'react-native';

import type { ShopTreeCategoryResponse } from '@/api/shop/catalogRecords';
import { useLocale } from '@/services/locale/useLocale';
import { Accordion } from '@/ui/kit/accordion/Accordion';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface CategoryChoiceProps {
  category: ShopTreeCategoryResponse;
  /** The selection in all categories, not only in this one. */
  chosen: ShopTreeCategoryResponse[];
  onChange: (chosen: ShopTreeCategoryResponse[]) => void;
}

/** Only the children of the category can be chosen, not the category itself. */
export function CategoryChoice({ category, chosen, onChange }: CategoryChoiceProps) {
  const { common } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const children = category.children ?? [];

  // The box for all children passes them as the group, while a child's box passes a group of one.
  const renderBox = (key: string, label: string, group: ShopTreeCategoryResponse[]) => {
    // With 5 chosen and 3 of them outside the group, 2 members are ticked, so a group of 2 shows
    // as on. Adding the group to `others` can't create duplicates. The length check keeps a
    // category without children from appearing fully chosen.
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
    <Accordion
      label={category.name}
      labelSize={14}
      openColorVariant="primary400"
      headerStyle={styles.header}
      style={[styles.list, secondary300BC]}
    >
      {renderBox('all', common.selectAll, children)}
      {children.map((child) => renderBox(`child ${child.id}`, child.name, [child]))}
    </Accordion>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: 0 },
  list: { gap: 12, marginTop: 0, paddingTop: 12, borderTopWidth: 1 },
});
