import { StyleSheet, View } from 'react-native';

import { BORDER_RADIUS_ROUND, UXTapZone8 } from '@/services/constants/layout';
import {
  StyledTouchableOpacity,
  type StyledTouchableOpacityProps,
} from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import type { TextColorName } from '@/ui/theme/themedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface TopBarButtonProps extends Pick<StyledTouchableOpacityProps, 'onPress' | 'testID'> {
  label: string;
  icon: IconGlyph;
  colorVariant?: TextColorName;
  /** Badge on the icon: a number or a dot. */
  mark?: number | 'dot';
}

const MAX_COUNT = 99;

export function TopBarButton({
  label,
  icon,
  colorVariant = TextColorEnum.Primary,
  mark,
  ...touchableProps
}: TopBarButtonProps) {
  const { primary400BG } = useThemedStyles();
  const text = typeof mark === 'number' ? (mark > MAX_COUNT ? `${MAX_COUNT}+` : String(mark)) : undefined;

  return (
    <StyledTouchableOpacity
      hitSlop={UXTapZone8}
      accessibilityLabel={text ? `${label}: ${text}` : label}
      {...touchableProps}
    >
      <Typography icon={icon} size={26} colorVariant={colorVariant} />
      {!!mark && (
        <View style={[sharedLayoutStyles.center, primary400BG, styles.mark]}>
          {text && (
            <Typography size={10} color="#FFFFFF" style={styles.count}>
              {text}
            </Typography>
          )}
        </View>
      )}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    top: -2,
    right: -2,
    minWidth: 14,
    height: 14,
    paddingHorizontal: 2,
    borderRadius: BORDER_RADIUS_ROUND,
  },
  count: { lineHeight: 14.5 },
});
