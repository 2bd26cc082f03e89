import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { getFailureText, getGeneralFailureText } from '@/services/errors/getFailureText';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

export interface LoadFailureProps {
  /** Undefined while the request waits for the network. */
  failure?: unknown;
  /** Replaces the default text for the failure. */
  text?: string;
  onRetry?: () => void;
  /** Without the icon and only as high as its text: for a section, a card or the end of a list. */
  isCompact?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Replaces data that could not be loaded. */
export function LoadFailure({ failure, text, onRetry, isCompact = false, style }: LoadFailureProps) {
  const { common } = useLocale().translations;
  return (
    <View
      testID="LOAD_FAILURE"
      style={[sharedLayoutStyles.center, isCompact ? styles.compact : styles.whole, style]}
    >
      {!isCompact && <Typography icon={IconEnum.Sadface} size={96} colorVariant="secondary400" />}
      <Typography size={isCompact ? 14 : 16} textAlign="center" accessibilityRole="alert">
        {text ?? getFailureText(failure, getGeneralFailureText())}
      </Typography>
      {onRetry && (
        <ButtonWithText
          text={common.tryAgain}
          size={isCompact ? 14 : undefined}
          styleVariant={ButtonStyleVariantEnum.Secondary}
          style={[styles.retry, isCompact && styles.compactRetry]}
          onPress={() => onRetry()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1, gap: 20, padding: 24 },
  compact: { gap: 12, padding: 16 },
  retry: { minWidth: 200, paddingHorizontal: 24 },
  compactRetry: { height: 44, minHeight: 44, minWidth: 160, paddingVertical: 0 },
});
