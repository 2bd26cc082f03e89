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
  /** One that is not among the values shows the first. A change from outside moves the strip and tells nobody. */
  value: number | null | undefined;
  /** The user has let go of the strip at another value, or has pressed an arrow. */
  onChange: (value: number) => void;
  /** Of a cell; the number by default. */
  getLabel?: (value: number) => string;
  /** The line under the strip, for the value in its middle. */
  getCaption: (value: number) => string;
  /** What is picked, for screen readers. */
  accessibilityLabel: string;
  isDisabled?: boolean;
  /** The glyphs on both sides; null for a strip alone. */
  arrows?: readonly [left: IconGlyph, right: IconGlyph] | null;
  textSize?: TextSize;
  /** The picker is as wide as it is let be. */
  style?: StyleProp<ViewStyle>;
  /** The arrows add ".PREVIOUS" and ".NEXT", the strip ".STRIP". */
  testID?: string;
}

/** A card with a strip of three cells whose middle one is the chosen value. */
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
