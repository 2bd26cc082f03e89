import { UXTapZone } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

interface ContactLinkProps extends Pick<TypographyProps, 'size' | 'colorVariant'> {
  text: string;
  onPress: () => void;
}

export function ContactLink({ text, onPress, ...look }: ContactLinkProps) {
  return (
    <StyledTouchableOpacity
      accessibilityRole="link"
      hitSlop={UXTapZone}
      style={[sharedLayoutStyles.mt8, { alignSelf: 'flex-start' }]}
      onPress={onPress}
    >
      <Typography colorVariant="primary400" {...look}>
        {text}
      </Typography>
    </StyledTouchableOpacity>
  );
}
