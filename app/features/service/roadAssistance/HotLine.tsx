/*
 * Shows a phone number with an icon and dials it when pressed. `isInText` selects one of two looks
 * and also decides whether the row is centred, while the caption appears only if it has text.
 */
import { StyleSheet, View } from 'react-native';

import { dial } from '@/navigation/openLink';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';

interface HotLineProps {
  /** The formatted number. */
  phone: string;
  /** The name of the provider, if there are several numbers. */
  caption?: string;
  /** Left-aligned and smaller, for a page of text. */
  isInText?: boolean;
  /** Called before the dialler opens. */
  onPress?: () => void;
}

/**
 * `satisfies` checks the props against `TypographyProps` but keeps the exact literal types for
 * spreading them below.
 */
const looks = {
  alone: { glyph: { size: 28, colorVariant: 'secondary500' }, number: { size: 20 } },
  inText: {
    glyph: { size: 24, colorVariant: 'primary400' },
    number: { size: 18, colorVariant: TextColorEnum.Secondary },
  },
} satisfies Record<string, Record<string, TypographyProps>>;

export function HotLine({ phone, caption, isInText = false, onPress }: HotLineProps) {
  const look = isInText ? looks.inText : looks.alone;
  // `!!caption` matters for an empty string: React Native fails on a bare string inside a `View`,
  // while false renders nothing.
  return (
    <StyledTouchableOpacity
      testID="HOT_LINE"
      style={[sharedLayoutStyles.rowCenter, styles.row, !isInText && sharedLayoutStyles.selfCenter]}
      onPress={() => {
        onPress?.();
        dial(phone);
      }}
    >
      <Typography icon={IconEnum.Phone} {...look.glyph} />
      <View>
        {!!caption && (
          <Typography size={12} colorVariant={TextColorEnum.Secondary}>
            {caption}
          </Typography>
        )}
        <Typography {...look.number}>{phone}</Typography>
      </View>
    </StyledTouchableOpacity>
  );
}

/**
 * The minimum height keeps the row easy to hit when there is no caption.
 */
const styles = StyleSheet.create({ row: { gap: 12, minHeight: 44 } });
