import { copyText } from '@/platform/clipboard';
import { playHaptic } from '@/platform/haptics';
import { IS_IOS } from '@/services/constants/flags';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { aLogger } from '@/services/logger/aLogger';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { pressByEnter } from '@/ui/text/pressByEnter';
import { IconEnum } from '@/ui/theme/icons';

export function CopyableTypography({ children, ...typographyProps }: TypographyProps) {
  const text = typeof children === 'string' || typeof children === 'number' ? String(children) : '';
  const copy = () => {
    if (IS_IOS) playHaptic('heavy');
    copyText(text).catch((failure: unknown) => aLogger.warn(failure));
  };

  return (
    <Typography {...typographyProps}>
      {children}{' '}
      <Typography
        icon={IconEnum.Copy}
        size={null}
        colorVariant={null}
        accessibilityRole="button"
        accessibilityLabel={`${localizedStrings.screenReader.copy} ${text}`}
        onPress={copy}
        {...pressByEnter(copy)}
      />
    </Typography>
  );
}
