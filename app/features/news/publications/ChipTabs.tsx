/*
 * Draws a list of objects as a row of selectable chips. The caller names the fields that hold the
 * label and the identity, so the component needs to know nothing else about the item type. It
 * keeps no selection of its own: a tap only calls `onChange` with the tapped item, and the chip
 * changes its look once the parent passes a new `value`.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { BORDER_RADIUS_ROUND } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ChipStrip } from '@/ui/kit/cards/ChipStrip';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

const TAP_ZONE = { top: 5, bottom: 5 };

interface ChipTabsProps<Item extends object> {
  tabs: readonly Item[] | undefined;
  labelField: keyof Item;
  valueField: keyof Item;
  /** The selected items. */
  value?: Item | Item[];
  onChange: (item: Item) => void;
  disabledFunc?: (item: Item) => boolean;
  style?: StyleProp<ViewStyle>;
}

/** A horizontally scrollable row of chips, with the full width of the screen. */
export function ChipTabs<Item extends object>({
  tabs,
  labelField,
  valueField,
  value = [],
  onChange,
  disabledFunc,
  style,
}: ChipTabsProps<Item>) {
  const { primary400BGWithBorder, altBackgroundWithBorder, commonBackgroundWithBorder } = useThemedStyles();
  // From here on, a single item and an array are treated alike. Without a value, the selection is
  // empty.
  const selection = Array.isArray(value) ? value : [value];

  // The disabled background comes last, so it wins over the selected one. A chip that is both gets
  // the grey text too, but is still announced as selected.
  const renderChip = (item: Item) => {
    const isDisabled = !!disabledFunc?.(item);
    // Compares the value fields and not the objects, so a selected item still matches after the
    // tabs have been loaded again as new objects. With `===`, this needs a primitive in that
    // field.
    const isSelected = selection.some((selected) => selected[valueField] === item[valueField]);
    return (
      <StyledTouchableOpacity
        key={String(item[valueField])}
        aria-selected={isSelected}
        disabled={isDisabled}
        hitSlop={TAP_ZONE}
        style={[
          styles.chip,
          isSelected ? primary400BGWithBorder : altBackgroundWithBorder,
          isDisabled && commonBackgroundWithBorder,
        ]}
        onPress={() => onChange(item)}
      >
        <Typography
          size={12}
          fontWeight={500}
          colorVariant={isSelected && !isDisabled ? 'white' : 'SecondaryText'}
        >
          {String(item[labelField] ?? '')}
        </Typography>
      </StyledTouchableOpacity>
    );
  };

  return (
    <ChipStrip gap={8} style={style}>
      {tabs?.map(renderChip)}
    </ChipStrip>
  );
}

const styles = StyleSheet.create({
  chip: { paddingVertical: 8, paddingHorizontal: 16, borderWidth: 1, borderRadius: BORDER_RADIUS_ROUND },
});
