/*
 * Shows a label and a row of buttons, one of them highlighted, which screen readers meet as a
 * radio group. It keeps no state: a tap reports the option to the parent, and the highlight moves
 * only when the parent passes a new value.
 */
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { Button } from '@/ui/kit/buttons/Button';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

/**
 * The type parameter ties the options, the value and the callback to one set of strings, so a
 * setter for an enum fits without a cast.
 */
interface GalleryChoiceProps<T extends string> {
  label: string;
  /**
   * Each option is the button's text as well as its key, so an option must not appear twice.
   */
  options: readonly T[];
  value: T;
  /**
   * Also called when the option that is already chosen is tapped.
   */
  onChange: (value: T) => void;
}

export function GalleryChoice<T extends string>({ label, options, value, onChange }: GalleryChoiceProps<T>) {
  return (
    <View style={styles.row} accessibilityRole="radiogroup" accessibilityLabel={label}>
      <Typography size={14} colorVariant="SecondaryText" style={styles.label}>
        {label}
      </Typography>
      {options.map((option) => {
        const isChosen = option === value;
        const styleVariant = isChosen
          ? ButtonStyleVariantEnum.Primary
          : ButtonStyleVariantEnum.SecondaryBlack;
        return (
          <Button
            key={option}
            accessibilityRole="radio"
            accessibilityLabel={option}
            aria-checked={isChosen}
            styleVariant={styleVariant}
            style={styles.option}
            onPress={() => onChange(option)}
          >
            <ButtonText styleVariant={styleVariant} size={14}>
              {option}
            </ButtonText>
          </Button>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...sharedLayoutStyles.rowCenter, gap: 8 },
  label: { width: 56 },
  option: { flex: 1, minHeight: 36, borderRadius: 12, paddingHorizontal: 4 },
});
