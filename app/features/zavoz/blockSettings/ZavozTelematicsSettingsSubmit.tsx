import { StyleSheet, View, type ViewStyle } from 'react-native';

import { layoutWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { ButtonText } from '@/ui/kit/buttons/ButtonText';
import { useButtonTextColorMap } from '@/ui/kit/buttons/buttonThemedStyles';
import { ButtonWithSafePress } from '@/ui/kit/buttons/ButtonWithSafePress';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { topShadow } from '@/ui/theme/sharedStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface SettingsSubmitProps {
  isDirty: boolean;
  /** The settings are being sent, or the unit is applying them. */
  isBusy: boolean;
  onApply: () => void;
}

export function ZavozTelematicsSettingsSubmit({ isDirty, isBusy, onApply }: SettingsSubmitProps) {
  const { common } = useLocale().translations;
  const { commonBackground } = useThemedStyles();
  const { paddingBottomHorizontal } = useSafeAreaStyles();
  const textColors = useButtonTextColorMap();

  return (
    <View style={[styles.bar, commonBackground, topShadow, paddingBottomHorizontal]}>
      <ButtonWithSafePress
        accessibilityLabel={common.apply}
        aria-busy={isBusy}
        disabled={!isDirty || isBusy}
        ignoreDisabledStyle={isBusy}
        layoutStyle={button}
        onSafePress={onApply}
      >
        {isBusy ? (
          <ActivityIndicator size={24} color={textColors.Primary} />
        ) : (
          <ButtonText disabled={!isDirty} size={16} fontWeight={600}>
            {common.apply}
          </ButtonText>
        )}
      </ButtonWithSafePress>
    </View>
  );
}

const button: ViewStyle = {
  width: layoutWidth,
  height: 60,
  borderRadius: 20,
  borderWidth: 1,
  justifyContent: 'center',
};

const styles = StyleSheet.create({
  bar: { marginTop: -20, paddingTop: 16, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
});
