import { View } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { authSharedStyles } from './authSharedStyles';

interface TextWithLinkProps {
  /** Shown before the link. */
  text?: string;
  link: string;
  size?: TextSize;
  isCentered?: boolean;
  onPress: () => void;
}

export function TextWithLink({ text, link, size, isCentered = false, onPress }: TextWithLinkProps) {
  const textAlign = isCentered ? 'center' : 'left';
  return (
    <View style={[authSharedStyles.activeTextContainer, isCentered && sharedLayoutStyles.justifyCenter]}>
      {!!text && (
        <Typography size={size} textAlign={textAlign} colorVariant="SecondaryText">
          {text}
        </Typography>
      )}
      <StyledTouchableOpacity accessibilityRole="link" hitSlop={UXTapZone} onPress={onPress}>
        <Typography size={size} textAlign={textAlign} colorVariant="primary400">
          {link}
        </Typography>
      </StyledTouchableOpacity>
    </View>
  );
}
