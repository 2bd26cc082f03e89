/*
 * Shows a scrolling page for trying out buttons, tokens and toasts by hand. Two local helpers draw
 * the samples: one makes a button of a given variant, the other puts that button on a coloured
 * panel. The token checks and toast demos keep their own logic, so this screen only places them.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithIcon } from '@/ui/kit/buttons/ButtonWithIcon';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { ToastDemoButtons } from './ToastDemoButtons';
import { AccessTokenCheck, PushTokenCheck } from './TokenChecks';

/**
 * `outlined` collects the variants not named here, and the next statement picks from it. A new
 * variant appears on the screen only once it is named and rendered below.
 */
const { Primary, Black, White, WhiteBlack, WhitePrimary, Red, Secondary, ...outlined } =
  ButtonStyleVariantEnum;
const { SecondaryBlack, SecondaryWhiteBlack, SecondaryWhite, SecondaryRed } = outlined;

/** Only for developers, so its texts are plain English and not in the text tables. */
export function TestScreen() {
  const navigation = useNavigation();
  const { secondary700, primary400 } = useAppTheme();
  const { paddingBottom } = useSafeAreaStyles();

  // Do not pass this function directly to `map`, because the index would arrive as `onPress`.
  // Black is drawn twice without a key clash, since the mapped array has its own scope of keys.
  const renderSample = (styleVariant: ButtonStyleVariantEnum, onPress?: () => void) => (
    <ButtonWithIcon
      key={styleVariant}
      leftIcon={IconEnum.TurnOn}
      text={`Test button ${styleVariant}`}
      styleVariant={styleVariant}
      onPress={onPress}
    />
  );
  // The colour comes from the current theme, so it cannot be part of the static styles.
  const renderOnPanel = (styleVariant: ButtonStyleVariantEnum, backgroundColor: string) => (
    <View style={[styles.panel, { backgroundColor }]}>{renderSample(styleVariant)}</View>
  );

  return (
    <FullScreenBackLayout
      title="Test screen"
      useScrollView
      contentContainerStyle={[styles.content, paddingBottom]}
      testID="TEST_SCREEN"
    >
      {renderSample(Black)}
      <AccessTokenCheck />
      <PushTokenCheck />
      <ButtonWithText text="UI kit" onPress={() => navigation.navigate('Test', { screen: 'Gallery' })} />
      {renderSample(Primary, () => navigation.navigate('SuccessfulSignUp'))}
      {[Black, White, WhiteBlack, WhitePrimary, Red, Secondary, SecondaryBlack].map((variant) =>
        renderSample(variant),
      )}
      {renderOnPanel(SecondaryWhiteBlack, secondary700)}
      {renderOnPanel(SecondaryWhite, primary400)}
      {renderSample(SecondaryRed)}
      <ToastDemoButtons />
    </FullScreenBackLayout>
  );
}

/**
 * The bottom padding is missing here because it depends on the device's safe area and is added
 * during rendering.
 */
const styles = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: layoutPadding },
  panel: { padding: 10 },
});
