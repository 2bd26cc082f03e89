import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { copyText } from '@/platform/clipboard';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ToastType } from '@/ui/kit/toasts/toastTypes';
import { useErrorToast } from '@/ui/kit/toasts/useErrorToast';
import { useToastsDispatch } from '@/ui/kit/toasts/useToastsDispatch';
import { IconEnum } from '@/ui/theme/icons';

interface CopyableCodeProps {
  code: string;
  /** Toast text after copying. */
  copiedText: string;
  fontWeight?: 400 | 600;
  style?: StyleProp<ViewStyle>;
}

export function CopyableCode({ code, copiedText, fontWeight, style }: CopyableCodeProps) {
  const { errorBoundary, screenReader } = useLocale().translations;
  const dispatch = useToastsDispatch();
  const showError = useErrorToast();

  const copy = () =>
    void copyText(code).then(
      () =>
        dispatch({
          actionType: 'push',
          type: ToastType.Success,
          message: copiedText,
          isAutoDismissible: true,
          autoDismissTimeout: 1000,
        }),
      () => showError(errorBoundary.title),
    );

  return (
    <StyledTouchableOpacity
      testID="COPYABLE_CODE"
      accessibilityLabel={`${screenReader.copy}: ${code}`}
      style={[sharedLayoutStyles.rowCenter, styles.plate, style]}
      onPress={copy}
    >
      <Typography size={20} fontWeight={fontWeight} style={sharedLayoutStyles.flexShrink}>
        {code}
      </Typography>
      <Typography icon={IconEnum.Copy} size={20} />
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  plate: {
    alignSelf: 'center',
    maxWidth: '100%',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderRadius: 12,
  },
});
