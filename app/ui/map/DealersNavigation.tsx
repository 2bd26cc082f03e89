import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface DealersNavigationProps {
  onLocationClick: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A button that moves the map to the user's position. */
export function DealersNavigation({ onLocationClick, containerStyle }: DealersNavigationProps) {
  const { translations } = useLocale();
  const { shadow } = useThemedStyles();
  return (
    <IconButton
      accessibilityLabel={translations.common.myLocation}
      icon={IconEnum.Globe}
      styleVariant={ButtonStyleVariantEnum.White}
      style={[styles.button, shadow, containerStyle]}
      onPress={onLocationClick}
    />
  );
}

const styles = StyleSheet.create({ button: { position: 'absolute', top: 24, right: 8 } });
