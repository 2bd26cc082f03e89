import { Badge } from '@/ui/kit/cards/Badge';
import { ChipStrip } from '@/ui/kit/cards/ChipStrip';

interface BadgesProps<Option> {
  options: readonly Option[];
  labelField?: keyof Option;
  valueField?: keyof Option;
  activeItems: readonly string[];
  onPress: (value: string, wasActive: boolean) => void;
}

export function Badges<Option extends object>({
  options,
  labelField = 'label' as keyof Option,
  valueField = 'value' as keyof Option,
  activeItems,
  onPress,
}: BadgesProps<Option>) {
  if (options.length === 0) return null;
  return (
    <ChipStrip>
      {options.map((option) => {
        const value = String(option[valueField] ?? '');
        const isActive = activeItems.includes(value);
        return (
          <Badge key={value} size={16} isActive={isActive} onPress={() => value && onPress(value, isActive)}>
            {String(option[labelField] ?? '')}
          </Badge>
        );
      })}
    </ChipStrip>
  );
}
