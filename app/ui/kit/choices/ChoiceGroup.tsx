/*
 * Lays out the prepared items in a column or a wrapping row, with the title above and the error
 * below. The remaining view props go to the outer view, so a role, label or key handler set by the
 * caller covers the title and all items.
 */
import type { Key, ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';

export interface ChoiceGroupProps extends ViewProps {
  title?: ReactElement | false;
  items: readonly { key: Key; content: ReactNode }[];
  isRow?: boolean;
  error?: string;
}

/** The common layout of checkbox groups and radio groups. */
export function ChoiceGroup({ title, items, isRow = false, error, ...viewProps }: ChoiceGroupProps) {
  return (
    <View {...viewProps}>
      {title}
      <View style={isRow && styles.row}>
        {items.map(({ key, content }) => (
          <View key={key} style={[styles.item, isRow && styles.itemInRow]}>
            {content}
          </View>
        ))}
      </View>
      {!!error && (
        <Typography size={10} colorVariant="red300" accessibilityRole="alert" style={styles.error}>
          {error}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Negative margins align the outer items with the edges of the group.
  row: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: -12, marginHorizontal: -20 },
  item: { marginVertical: 12 },
  itemInRow: { marginHorizontal: 20 },
  error: { position: 'absolute', bottom: -20, left: 0 },
});
