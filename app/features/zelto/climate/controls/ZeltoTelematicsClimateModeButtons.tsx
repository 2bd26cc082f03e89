/*
 * Offers heating and cooling as two buttons over one boolean field, `isHeating`. Both come from
 * `renderButton`, which compares the field with the value its button stands for. A tap stores that
 * value in the form and then asks for the climate command.
 */
import { useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import {
  type ClimateControlProps,
  type ClimateForm,
  ZeltoTelematicsApplyClimateMode,
} from '../form/ClimateForm';

/** For air conditioners without a temperature setting. The caller provides the row. */
export function ZeltoTelematicsClimateModeButtons({ isApplying, applyChanges }: ClimateControlProps) {
  const { heating, cooling } = useLocale().translations.telematics.climate;
  const { secondary500 } = useAppTheme();
  const { SecondaryText } = useThemedStyles();
  // Both buttons share this one field, so choosing one deselects the other without further code.
  const { field } = useController<ClimateForm, 'isHeating'>({ name: 'isHeating' });

  const renderButton = (isHeating: boolean, text: string, icon: IconGlyph) => {
    // The conversion makes an unset field count as false: `undefined` selects cooling. Exactly one
    // of the two buttons is therefore chosen at any time.
    const isChosen = !!field.value === isHeating;
    return (
      <ButtonWithIcon
        simpleLeftIcon
        doNotFlexText
        ignoreDisabledStyle
        text={text}
        textSize={14}
        textStyle={!isChosen && SecondaryText}
        leftIcon={icon}
        leftIconSize={ButtonIconSizeEnum.Small}
        leftIconColor={isChosen || isHeating ? undefined : secondary500}
        rightIcon={null}
        styleVariant={isChosen ? ButtonStyleVariantEnum.Primary : ButtonStyleVariantEnum.WhiteBlack}
        accessibilityState={{ selected: isChosen }}
        disabled={isApplying}
        style={styles.button}
        onPress={() => {
          // The form must change before `applyChanges` runs, so that the command can use the new
          // mode. A tap on the button that is already chosen applies the command again.
          field.onChange(isHeating);
          applyChanges?.(ZeltoTelematicsApplyClimateMode.climateControl);
        }}
      />
    );
  };

  // A fragment, so both buttons become direct children of the caller's row and their flex styles
  // apply there.
  return (
    <>
      {renderButton(true, heating, IconEnum.Heating)}
      {renderButton(false, cooling, IconEnum.Cooling)}
    </>
  );
}

/**
 * A basis of 0 with equal growth makes both buttons equally wide, however long their texts are. A
 * neighbour in the row that grows by 1 gets half the share of one button.
 */
const styles = StyleSheet.create({
  button: {
    flexGrow: 2,
    flexBasis: 0,
    alignSelf: 'flex-end',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 8,
  },
});
