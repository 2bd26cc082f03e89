import { UXTapZone } from '@/services/constants/layout';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import type { IconGlyph } from '@/ui/theme/icons';

interface JobLinkProps {
  text: string;
  icon?: IconGlyph;
  isBusy?: boolean;
  onPress: () => void;
}

export function JobLink({ text, icon, isBusy = false, onPress }: JobLinkProps) {
  return (
    <StyledTouchableOpacity
      accessibilityLabel={text}
      aria-busy={isBusy}
      hitSlop={UXTapZone}
      style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.gap8]}
      onPress={onPress}
    >
      <Typography size={14} fontWeight={600} colorVariant="primary400">
        {text}
      </Typography>
      {isBusy && <ActivityIndicator size={16} colorVariant="primary400" />}
      {!isBusy && icon && <Typography icon={icon} colorVariant="primary400" />}
    </StyledTouchableOpacity>
  );
}
