import type { NotificationResponseTypeEnum } from '@/api/notifications/enumerations';
import { Badge } from '@/ui/kit/cards/Badge';
import { ChipStrip } from '@/ui/kit/cards/ChipStrip';

/** The notification kinds of one filter chip. The first one identifies the group. */
export type KindGroup = NotificationResponseTypeEnum[];

interface NotificationBadgesProps {
  activeItems: readonly KindGroup[];
  options: readonly { label: string; group: KindGroup }[];
  onPress: (group: KindGroup, isActive: boolean) => void;
}

export function NotificationBadges({ activeItems, options, onPress }: NotificationBadgesProps) {
  return (
    <ChipStrip>
      {options.map(({ label, group }) => {
        const isActive = activeItems.some(([kind]) => kind === group[0]);
        return (
          <Badge key={group[0]} isActive={isActive} onPress={() => onPress(group, isActive)}>
            {label}
          </Badge>
        );
      })}
    </ChipStrip>
  );
}
