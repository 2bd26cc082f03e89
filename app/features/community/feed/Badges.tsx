import { ScrollView, StyleSheet } from 'react-native';

import { layoutPadding } from '@/services/constants/layout';
import { Badge } from '@/ui/kit/cards/Badge';

interface BadgesProps<Option> {
  options: readonly Option[];
  labelField?: keyof Option;
  valueField?: keyof Option;
  activeItems: readonly string[];
  onPress: (value: string, wasActive: boolean) => void;
}

/** A strip of chips that turn filters on and off. */
export function Badges<Option extends object>({
  options,
  labelField = 'label' as keyof Option,
  valueField = 'value' as keyof Option,
  activeItems,
  onPress,
}: BadgesProps<Option>) {
  if (options.length === 0) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {options.map((option) => {
        const value = String(option[valueField] ?? '');
        const isActive = activeItems.includes(value);
        return (
          <Badge key={value} size={16} isActive={isActive} onPress={() => value && onPress(value, isActive)}>
            {String(option[labelField] ?? '')}
          </Badge>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, minHeight: 40 },
  chips: { alignItems: 'center', gap: 12, paddingHorizontal: layoutPadding },
});
