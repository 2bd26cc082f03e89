/*
 * Shows the kit's text, hold-to-press, icon and card entry buttons in their looks and states.
 * Constant tables of looks and states are crossed to make the samples, and both hold-to-press
 * buttons feed one command counter. The other buttons have no handler here and serve for
 * appearance.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { ButtonWithSafePress } from '@/ui/kit/buttons/ButtonWithSafePress';
import { CardEntryButton } from '@/ui/kit/buttons/CardEntryButton';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { GallerySample } from '../GallerySample';
import { useButtonGround } from '../useButtonGround';

/**
 * Each object is spread as props over a button, so the empty one gives the normal look. Their
 * order matches the sample's title: normal, disabled, loading.
 */
const states = [{}, { isDisabled: true }, { isLoading: true }] as const;
/**
 * Crossed with the three states, these four looks make 4 x 3 = 12 buttons, one row per look.
 * Variant and colour joined form the row's key, so a pair must not repeat. The const assertion
 * keeps the literal types, which would otherwise widen to string.
 */
const typographicLooks = [
  { variant: 'primary', color: 'blue' },
  { variant: 'primary', color: 'black' },
  { variant: 'secondary', color: 'blue' },
  { variant: 'secondary', color: 'black' },
] as const;

/**
 * Passed as layoutStyle, apart from the style variant, so size and shape stay separate from the
 * variant's look.
 */
const safeLayout = { height: 56, borderRadius: 20, borderWidth: 1 };
/**
 * A radius of 28 is half of the 56 side, which makes the button a circle. Zero horizontal padding
 * leaves the whole width to the 24-size icon.
 */
const roundLayout = { width: 56, height: 56, borderRadius: 28, borderWidth: 1, paddingHorizontal: 0 };

export function EntryButtonsSection() {
  const getGround = useButtonGround();
  // Moves only when a button calls onSafePress, so a short tap that leaves the number unchanged
  // shows that the hold was required.
  const [commands, setCommands] = useState(0);
  const runCommand = () => setCommands((count) => count + 1);

  // The icon button list walks all style variants and alternates the simple left icon by index: 0
  // is without it, 1 with it, 2 without. Adding or reordering enum members therefore changes which
  // variants show it. Each one is wrapped in its own ground style. The last sample passes null as
  // the right icon, as its text says, to leave out the chevron.
  return (
    <>
      <GallerySample title="TypographicButton: normal, disabled, loading" style={sharedLayoutStyles.gap8}>
        {typographicLooks.map((look) => (
          <View key={look.variant + look.color} style={[sharedLayoutStyles.row, sharedLayoutStyles.gap8]}>
            {states.map((state, index) => (
              <TypographicButton key={index} size="s" style={sharedLayoutStyles.flex} {...look} {...state}>
                Выбрать
              </TypographicButton>
            ))}
          </View>
        ))}
        <TypographicButton size="l" iconLeft={IconEnum.Calendar} style={sharedLayoutStyles.row}>
          Записаться
        </TypographicButton>
      </GallerySample>
      <GallerySample title="ButtonWithSafePress has to be held" style={sharedLayoutStyles.gap12}>
        <ButtonWithSafePress
          accessibilityLabel="Запустить двигатель"
          styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
          layoutStyle={safeLayout}
          onSafePress={runCommand}
        >
          <Typography textAlign="center" style={sharedLayoutStyles.flex}>
            Запустить двигатель
          </Typography>
        </ButtonWithSafePress>
        <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap12]}>
          <ButtonWithSafePress
            accessibilityLabel="Закрыть двери"
            styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
            layoutStyle={roundLayout}
            onSafePress={runCommand}
          >
            <Typography icon={IconEnum.Lock2} size={24} textAlign="center" style={sharedLayoutStyles.flex} />
          </ButtonWithSafePress>
          <Typography size={14} colorVariant="SecondaryText">{`Commands sent: ${commands}`}</Typography>
        </View>
      </GallerySample>
      <GallerySample title="ButtonWithIcon" style={sharedLayoutStyles.gap12}>
        {Object.values(ButtonStyleVariantEnum).map((styleVariant, index) => (
          <View key={styleVariant} style={getGround(styleVariant)}>
            <ButtonWithIcon
              styleVariant={styleVariant}
              leftIcon={IconEnum.Service}
              simpleLeftIcon={index % 2 === 1}
              text={styleVariant}
            />
          </View>
        ))}
        <ButtonWithIcon
          styleVariant={ButtonStyleVariantEnum.White}
          leftIcon={IconEnum.Service}
          simpleLeftIcon
          isLoading
          rightIcon={null}
          text="Loading, no chevron"
        />
      </GallerySample>
      <GallerySample title="CardEntryButton">
        <CardEntryButton text="Консультация" />
        <CardEntryButton
          isDark
          text="Калькулятор ТО"
          icon={IconEnum.Calculator}
          iconSize={84}
          iconContainerStyle={styles.cutIcon}
          style={styles.entry}
        />
      </GallerySample>
    </>
  );
}

/**
 * The icon box is 84 wide, equal to the iconSize passed above, and its right offset of -12 leaves
 * 84 - 12 = 72 inside the card. Change the icon size and the box together.
 */
const styles = StyleSheet.create({
  /** The edge of the card crops the icon. */
  cutIcon: { position: 'absolute', right: -12, top: 12, width: 84, height: 84 },
  entry: { marginTop: 10 },
});
