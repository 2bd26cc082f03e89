import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { EffectsThemeConfigEnum, ThemeConfigEnum } from '@/ui/theme/themeConfig';
import { useAppThemeConfig } from '@/ui/theme/useAppThemeConfig';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

export function ThemeConfig() {
  const { themeConfig, effectsTheme } = useLocale().translations.system;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { currentBrand, setBrand, currentTheme, setTheme, currentEffectsTheme, setEffectsTheme } =
    useAppThemeConfig();

  return (
    <FullScreenBackLayout
      useScrollView
      isBackgroundStaticImage
      title={themeConfig.settings}
      contentContainerStyle={paddingBottomLayoutTopHorizontal}
    >
      <BrandPicker isNotNullable value={currentBrand} setValue={(brand) => brand && setBrand(brand)} />
      <View style={styles.cards}>
        <ChoiceCard
          heading={themeConfig.title}
          options={[
            { value: ThemeConfigEnum.Dark, label: themeConfig.darkMode },
            { value: ThemeConfigEnum.Light, label: themeConfig.lightMode },
            { value: ThemeConfigEnum.System, label: themeConfig.systemMode },
          ]}
          value={currentTheme}
          onChange={setTheme}
        />
        <ChoiceCard
          heading={effectsTheme.style}
          options={[
            { value: EffectsThemeConfigEnum.Default, label: effectsTheme.simple },
            { value: EffectsThemeConfigEnum.Neon, label: effectsTheme.neon },
          ]}
          value={currentEffectsTheme}
          onChange={setEffectsTheme}
        />
      </View>
    </FullScreenBackLayout>
  );
}

interface ChoiceCardProps<Value> {
  heading: string;
  options: readonly { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
}

function ChoiceCard<Value>({ heading, ...choice }: ChoiceCardProps<Value>) {
  const { commonBGWithShadow } = useThemedStyles();
  return (
    <View style={[styles.card, sharedLayoutStyles.gap8, commonBGWithShadow]}>
      <Typography size={16} fontWeight={600} accessibilityRole="header">
        {heading}
      </Typography>
      <RadioGroup {...choice} />
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { marginTop: 16, gap: 24 },
  card: { padding: 12, borderRadius: 16 },
});
