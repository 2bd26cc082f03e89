/*
 * Draws the search field above the list of dealers, in the sheet as well as in the search view.
 * The text belongs to the parent, and this component just passes changes up. In the sheet the
 * field works as a way in: its focus calls `onSearch`, and the parent replaces the sheet with the
 * search view, whose own header then takes the focus.
 */
import { Keyboard, StyleSheet, View } from 'react-native';

import { layoutPadding, UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { PressableArea } from '@/ui/kit/basics/PressableArea';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface DealersListHeaderProps {
  searchValue: string;
  setSearchValue: (text: string) => void;
  /** Called when the field gets the focus. */
  onSearch?: () => void;
  /** Set only in the search view, where the field gets the focus at once. */
  onCancel?: () => void;
}

/**
 * The presence of `onCancel` alone tells the two uses apart. It turns on the autofocus, changes
 * the placeholder and adds the cancel button.
 */
export function DealersListHeader({
  searchValue,
  setSearchValue,
  onSearch,
  onCancel,
}: DealersListHeaderProps) {
  const { arvel, common } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  // The pressable area comes first so that it lies behind the field and the cancel button. Taps
  // beside them close the keyboard, and assistive technology and the Tab key skip the area. The
  // field's own button gets a handler only while there is text to clear.
  return (
    <View style={styles.row}>
      <PressableArea
        aria-hidden
        accessible={false}
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={Keyboard.dismiss}
      />
      <SearchInput
        autoCapitalize="none"
        autoFocus={!!onCancel}
        containerStyle={sharedLayoutStyles.flex}
        placeholder={onCancel ? arvel.search : arvel.chooseCity}
        style={[styles.field, altBackground]}
        value={searchValue}
        onButtonPress={searchValue ? () => setSearchValue('') : undefined}
        onChange={setSearchValue}
        onFocus={onSearch}
      />
      {onCancel && (
        <StyledTouchableOpacity hitSlop={UXTapZone} onPress={onCancel}>
          <Typography colorVariant="SecondaryText">{common.cancel}</Typography>
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: layoutPadding,
    paddingBottom: 8,
  },
  field: { height: 40, paddingLeft: 12, borderWidth: 0, borderRadius: 6, fontSize: 14 },
});
