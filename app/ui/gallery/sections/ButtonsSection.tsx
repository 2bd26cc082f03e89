import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { GallerySample } from '../GallerySample';

/** These are made for coloured and dark grounds. */
const onColor: readonly ButtonStyleVariantEnum[] = [
  ButtonStyleVariantEnum.WhitePrimary,
  ButtonStyleVariantEnum.SecondaryWhite,
];
const onInverted: readonly ButtonStyleVariantEnum[] = [
  ButtonStyleVariantEnum.White,
  ButtonStyleVariantEnum.WhiteBlack,
  ButtonStyleVariantEnum.WhiteSecondary,
  ButtonStyleVariantEnum.SecondaryWhiteBlack,
];

export function ButtonsSection() {
  const themedStyles = useThemedStyles();
  const [pressCount, setPressCount] = useState(0);
  const press = () => setPressCount((count) => count + 1);

  const getGround = (variant: ButtonStyleVariantEnum) => {
    if (onColor.includes(variant)) return [styles.ground, themedStyles.primary400BG];
    if (onInverted.includes(variant)) return [styles.ground, themedStyles.secondary700BG];
    return undefined;
  };

  return (
    <>
      <Typography size={14} style={sharedLayoutStyles.mb16} aria-live="polite">
        Presses: {pressCount}
      </Typography>
      {Object.values(ButtonStyleVariantEnum).map((variant) => (
        <GallerySample key={variant} title={variant} style={getGround(variant)}>
          <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}>
            <ButtonWithText styleVariant={variant} text="Button" style={styles.button} onPress={press} />
            <ButtonWithText
              styleVariant={variant}
              text="Loading"
              isLoading
              style={styles.button}
              onPress={press}
            />
            <ButtonWithText
              styleVariant={variant}
              text="Disabled"
              disabled
              style={styles.button}
              onPress={press}
            />
          </View>
        </GallerySample>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, paddingHorizontal: 8 },
  ground: { marginHorizontal: -8, padding: 8, borderRadius: 28 },
});
