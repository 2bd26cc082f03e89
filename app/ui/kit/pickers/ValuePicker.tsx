import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { ValueStrip } from './ValueStrip';

const chevrons = [IconEnum.ChevronLeft, IconEnum.ChevronRight] as const;

export interface ValuePickerProps {
  values: readonly number[];
  /**
   * If it is not in `values`, the first value is shown. A change of this prop moves the strip without calling
   * `onChange`.
   */
  value: number | null | undefined;
  /** Called when the user releases the strip at another value or taps an arrow. */
  onChange: (value: number) => void;
  /** The text of a cell; by default the number. */
  getLabel?: (value: number) => string;
  /** The text below the strip, for the value in the middle. */
  getCaption: (value: number) => string;
  /** What the user selects, for screen readers. */
  accessibilityLabel: string;
  isDisabled?: boolean;
  /** The icons on both sides; null shows only the strip. */
  arrows?: readonly [left: IconGlyph, right: IconGlyph] | null;
  textSize?: TextSize;
  /** By default the picker fills the available width. */
  style?: StyleProp<ViewStyle>;
  /** The arrows append ".PREVIOUS" and ".NEXT", the strip ".STRIP". */
  testID?: string;
}

/** A card with a strip of three cells; the one in the middle is the selected value. */
export function ValuePicker({
  values,
  value,
  onChange,
  getLabel = String,
  getCaption,
  accessibilityLabel,
  isDisabled = false,
  arrows = chevrons,
  textSize,
  style,
  testID,
}: ValuePickerProps) {
  const { surface } = useThemedStyles();
  const { decrease, increase } = useLocale().translations.screenReader;
  const [passingIndex, setPassingIndex] = useState<number>();
  const index = Math.max(values.indexOf(value ?? NaN), 0);
  const middleValue = values[passingIndex ?? index];

  const pick = (pickedIndex: number) => {
    const picked = values[pickedIndex];
    if (picked !== undefined && picked !== value) onChange(picked);
  };

  const renderArrow = (icon: IconGlyph, step: number, label: string, name: string) => {
    const isStuck = isDisabled || values[index + step] === undefined;
    return (
      <StyledTouchableOpacity
        testID={testID && `${testID}.${name}`}
        accessibilityLabel={label}
        activeOpacity={0.3}
        hitSlop={UXTapZone}
        disabled={isStuck}
        style={[sharedLayoutStyles.center, styles.arrow]}
        onPress={() => pick(index + step)}
      >
        {values.length !== 1 && (
          <Typography icon={icon} size={24} colorVariant={isStuck ? 'secondary400' : 'PrimaryText'} />
        )}
      </StyledTouchableOpacity>
    );
  };

  return (
    <View role="group" aria-label={accessibilityLabel} testID={testID} style={[surface, styles.card, style]}>
      <View style={[sharedLayoutStyles.rowCenter, !arrows && styles.withoutArrows]}>
        {arrows && renderArrow(arrows[0], -1, decrease, 'PREVIOUS')}
        <ValueStrip
          testID={testID && `${testID}.STRIP`}
          accessibilityLabel={accessibilityLabel}
          labels={values.map((item) => getLabel(item))}
          index={index}
          isDisabled={isDisabled}
          textSize={textSize}
          onPass={setPassingIndex}
          onPick={pick}
        />
        {arrows && renderArrow(arrows[1], 1, increase, 'NEXT')}
      </View>
      <Typography size={14} textAlign="center" style={sharedLayoutStyles.mh12}>
        {middleValue === undefined ? ' ' : getCaption(middleValue)}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: 16, paddingHorizontal: 2 },
  withoutArrows: { marginHorizontal: 14 },
  arrow: { width: 32, height: 32 },
});
