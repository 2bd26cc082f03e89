import { UXTapZone } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';

export function TextButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <StyledTouchableOpacity hitSlop={UXTapZone} onPress={onPress}>
      <ButtonText doNotFlex styleVariant={ButtonStyleVariantEnum.WhiteBlack}>
        {text}
      </ButtonText>
    </StyledTouchableOpacity>
  );
}
