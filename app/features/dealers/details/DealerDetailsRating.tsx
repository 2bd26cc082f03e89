/*
 * Shows a dealer's mark as a title, a large number and a star, all in one color that depends on
 * the mark.
 */
import { View } from 'react-native';

import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';

/**
 * Both limits belong to the lower color: 4 is red, 4.5 and 7 are secondary, 7.1 is green.
 */
function getRatingColor(mark: number): TextColorName {
  if (mark <= 4) return 'red300';
  return mark <= 7 ? 'SecondaryText' : 'green200';
}

/** `mark` is from 1 to 10. 0 means no rating. */
export function DealerDetailsRating({ mark, title }: { mark: number | null | undefined; title: string }) {
  // Without this check, 0 would pass `mark <= 4` and show as a red rating.
  if (!mark) return null;
  const color = getRatingColor(mark);
  return (
    <View>
      <Typography size={14} fontWeight={700} colorVariant={color}>
        {title}
      </Typography>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
        <Typography size={32} colorVariant={color}>
          {mark}
        </Typography>
        <Typography icon={IconEnum.Star} size={32} colorVariant={color} />
      </View>
    </View>
  );
}
