/*
 * Shows the choices of a select field as rows in a dialog window and reports the value of the row
 * that the user presses. The window part passes everything except its open state and close handler
 * on to the list, which finds the selected row, marks it and scrolls to it. Nothing here closes
 * the window after a pick, so the caller must set `isOpen` to false in its `onPick`.
 */
import { useEffect, useRef } from 'react';
import { Platform, ScrollView, StyleSheet, useColorScheme, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { arrowKeyProps } from '@/ui/kit/choices/arrowKeys';
import { ChoicePressable } from '@/ui/kit/choices/ChoicePressable';
import { DialogWindow } from '@/ui/kit/overlays/DialogWindow';
import { getDarkThemeByBrand, getLightThemeByBrand, getThemeColors } from '@/ui/theme/appThemes';
import { IconEnum } from '@/ui/theme/icons';
import { useAppThemeConfig } from '@/ui/theme/useAppThemeConfig';

/**
 * Serves both as the minimum height of a row and as the step for the first scroll position, so the
 * two must stay equal. A label that wraps makes its row taller, and the position is then only
 * approximate.
 */
const ROW_HEIGHT = 52;

export interface OptionListItem {
  /**
   * Options use their index as the key, so the word "placeholder" cannot collide with one of them.
   * It also gives the row its secondary text color.
   */
  key: number | 'placeholder';
  label: string;
  value: unknown;
}

interface OptionListProps {
  /** The first item means "no selection". */
  items: readonly OptionListItem[];
  selected: unknown;
  onPick: (value: unknown) => void;
}

interface OptionListWindowProps extends OptionListProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Selection lists of the system follow the device's light or dark mode, not the app's, and so does this one. */
function useDeviceColors() {
  // The brand still comes from the app; only the choice between light and dark comes from the
  // device. An unknown color scheme counts as light.
  const { currentBrand } = useAppThemeConfig();
  const isDark = useColorScheme() === 'dark';
  return getThemeColors(isDark ? getDarkThemeByBrand(currentBrand) : getLightThemeByBrand(currentBrand));
}

export function OptionListWindow({ isOpen, onClose, ...listProps }: OptionListWindowProps) {
  const { backgroundColor } = useDeviceColors();
  return (
    <DialogWindow isOpen={isOpen} style={[styles.window, { backgroundColor }]} onClose={onClose}>
      <OptionList {...listProps} />
    </DialogWindow>
  );
}

function OptionList({ items, selected, onPick }: OptionListProps) {
  const colors = useDeviceColors();
  const scrollView = useRef<ScrollView>(null);
  const selectedRow = useRef<View>(null);
  // Without a match, `findIndex` gives -1, which becomes 0, the "no selection" row. The comparison
  // is strict, so 7 does not match "7". Comparing rows by index later on means that one row is
  // marked even if two options have the same value.
  const selectedIndex = Math.max(
    items.findIndex(({ value }) => value === selected),
    0,
  );

  useEffect(() => {
    // Leaves two rows visible above the selected one: index 5 gives (5 - 2) * 52 = 156. Indexes 0
    // to 2 give zero or less, which means the top of the list.
    scrollView.current?.scrollTo({ y: (selectedIndex - 2) * ROW_HEIGHT, animated: false });
    if (Platform.OS === 'web') selectedRow.current?.focus();
    // Runs only when the list opens.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);

  return (
    <ScrollView ref={scrollView} style={styles.list}>
      <View role="radiogroup" {...arrowKeyProps}>
        {items.map(({ key, label, value }, index) => {
          const isSelected = index === selectedIndex;
          const color = key === 'placeholder' ? colors.secondaryTextColor : colors.primaryTextColor;
          return (
            <ChoicePressable
              key={key}
              ref={isSelected ? selectedRow : undefined}
              accessibilityRole="radio"
              isChosen={isSelected}
              activeOpacity={0.6}
              // Rows touch each other, so a tap area beyond the row would take taps on the row above.
              hitSlop={0}
              style={[styles.row, index > 0 && { borderTopWidth: 1, borderColor: colors.secondary300 }]}
              onPress={() => onPick(value)}
            >
              <Typography color={color} style={styles.label}>
                {label}
              </Typography>
              {isSelected && <Typography icon={IconEnum.Mark} size={20} color={colors.primary400} />}
            </ChoicePressable>
          );
        })}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  window: { maxHeight: '80%', overflow: 'hidden' },
  list: { flexGrow: 0 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: ROW_HEIGHT,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  label: { flex: 1 },
});
