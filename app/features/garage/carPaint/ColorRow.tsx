import { useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { BODY_COLORS, type CarPaintFormValues } from './carPaintForm';
import { ElementWithActiveBorder } from './ElementWithActiveBorder';

export function ColorRow({ onChoose }: { onChoose: (color: string) => void }) {
  const texts = useLocale().translations.carService.carPaint;
  const { secondary300BC } = useThemedStyles();
  const chosen = useWatch<CarPaintFormValues, 'color'>({ name: 'color' });

  return (
    <View
      accessibilityLabel={texts.color}
      accessibilityRole="radiogroup"
      style={[styles.row, sharedLayoutStyles.paddingHorizontal]}
    >
      {BODY_COLORS.map(([color, name]) => (
        <ElementWithActiveBorder
          key={color}
          accessibilityLabel={texts.colorNames[name]}
          accessibilityRole="radio"
          containerStyle={sharedLayoutStyles.flex}
          isActive={color === chosen}
          style={[styles.swatch, secondary300BC, { backgroundColor: color }]}
          onPress={() => onChoose(color)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  swatch: { height: 34, borderWidth: 1 },
});
