/*
 * Draws a matrix of icon buttons, with a row for each style variant and a column for each size,
 * followed by a loading and a disabled button. A second sample puts an icon and a text inside one
 * larger button and hands the pressed state down to the icon. Both samples walk the same list of
 * variants, so their rows come in the same order and can be compared.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/ui/kit/buttons/Button';
import { ButtonIcon } from '@/ui/kit/buttons/ButtonIcon';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { GallerySample } from '../GallerySample';

/**
 * The order here is the order of the rows in both samples. The values also serve as React keys, so
 * a variant must not be listed twice.
 */
const variants = [
  ButtonStyleVariantEnum.Primary,
  ButtonStyleVariantEnum.Black,
  ButtonStyleVariantEnum.Red,
  ButtonStyleVariantEnum.Secondary,
  ButtonStyleVariantEnum.SecondaryBlack,
  ButtonStyleVariantEnum.SecondaryRed,
];

/**
 * The sizes come from the enum itself, so a size added there gets a button here, while the title
 * names the sizes by hand and has to be kept in step. In the second sample Button takes a function
 * as its child, because only Button knows whether it is pressed; ButtonIcon is told through
 * isPressed.
 */
export function IconButtonsSection() {
  return (
    <>
      <GallerySample
        title="IconButton: large, medium, small, loading, disabled"
        style={sharedLayoutStyles.gap12}
      >
        {variants.map((styleVariant) => (
          <View key={styleVariant} style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12]}>
            {Object.values(ButtonIconSizeEnum).map((sizeVariant) => (
              <IconButton
                key={sizeVariant}
                accessibilityLabel={`${styleVariant}, ${sizeVariant}`}
                icon={IconEnum.Lock2}
                styleVariant={styleVariant}
                sizeVariant={sizeVariant}
              />
            ))}
            <IconButton accessibilityLabel="Loading" styleVariant={styleVariant} isLoading />
            <IconButton
              accessibilityLabel="Disabled"
              icon={IconEnum.Lock2}
              styleVariant={styleVariant}
              disabled
            />
          </View>
        ))}
      </GallerySample>
      <GallerySample
        title="ButtonIcon shows the pressed state of its button"
        style={sharedLayoutStyles.gap12}
      >
        {variants.map((styleVariant) => (
          <Button key={styleVariant} styleVariant={styleVariant} style={styles.composite}>
            {({ pressed }) => (
              <>
                <ButtonIcon
                  icon={IconEnum.Service}
                  sizeVariant={ButtonIconSizeEnum.Medium}
                  styleVariant={styleVariant}
                  isPressed={pressed}
                />
                <ButtonText styleVariant={styleVariant} textAlign="left">
                  Техническое обслуживание
                </ButtonText>
              </>
            )}
          </Button>
        ))}
      </GallerySample>
    </>
  );
}

const styles = StyleSheet.create({ composite: { paddingHorizontal: 8 } });
