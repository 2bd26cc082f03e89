/*
 * Lays a row with a back button and an icon button over the top of a profile. The caller can
 * replace the icon and its action or hide the back button; without onPressIcon, the icon button
 * opens the user's own community settings. The screen reader label follows the action, not the
 * icon.
 */
import { StyleSheet, View } from 'react-native';

import { ProfileSettingsTabEnum } from '@/features/profile/ProfileSettingsTabEnum';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';

interface CommunityProfileTopBarProps {
  /**
   * Changes the picture only: without onPressIcon, the button still opens the settings and is
   * announced as such.
   */
  iconName?: IconGlyph;
  disableBack?: boolean;
  /** By default, opens the community settings. */
  onPressIcon?: () => void;
}

/** A background makes the icons visible over any picture. */
const tile = { styleVariant: ButtonStyleVariantEnum.WhiteBlack, sizeVariant: ButtonIconSizeEnum.Small };

export function CommunityProfileTopBar({
  iconName = IconEnum.Settings,
  disableBack = false,
  onPressIcon,
}: CommunityProfileTopBarProps) {
  const { common, profile, screenReader } = useLocale().translations;
  const { topPosition } = useSafeAreaStyles();
  const navigation = useAppNavigation();
  const openSettings = () =>
    navigation.navigate('UserProfileEdit', { initialIndex: ProfileSettingsTabEnum.Community });

  return (
    <View style={[styles.bar, topPosition]}>
      {!disableBack && (
        <IconButton
          {...tile}
          testID="BACK_BUTTON"
          accessibilityLabel={common.back}
          icon={IconEnum.ArrowLeft}
          iconSize={20}
          onPress={() => navigation.goBack()}
        />
      )}
      <IconButton
        {...tile}
        accessibilityLabel={onPressIcon ? screenReader.profileOptions : profile.settings}
        icon={iconName}
        iconSize={24}
        style={styles.right}
        onPress={() => (onPressIcon ?? openSettings)()}
      />
    </View>
  );
}

/**
 * The bar is out of the layout flow, so the content starts at the top of the parent, and zIndex
 * keeps the bar above it. The automatic left margin pushes the icon button to the right edge even
 * when it is the only child, as with disableBack.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    paddingTop: 8,
    paddingHorizontal: layoutPadding,
  },
  right: { marginLeft: 'auto' },
});
