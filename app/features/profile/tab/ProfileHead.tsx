import { StyleSheet, View } from 'react-native';

import type { ProfileResponse } from '@/api/users/ProfileApi';
import { navigateTo } from '@/navigation/navigationRef';
import { useAuth } from '@/services/auth/useAuth';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { PressableArea } from '@/ui/kit/basics/PressableArea';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Avatar } from '@/ui/media/images/Avatar';
import { getShortName } from '@/ui/text/personNames';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { ZezBadge } from '../artwork/ZezBadge';

export function ProfileHead({ photo, isZez }: { photo: ProfileResponse['photo']; isZez: boolean }) {
  const { common, profile } = useLocale().translations;
  const { primary300, primary400 } = useAppTheme();
  const { userData } = useAuth();
  const { email, phone } = userData?.ext ?? {};

  return (
    <View style={styles.head}>
      <View style={[sharedLayoutStyles.center, styles.portrait]}>
        <Avatar file={photo} size={96} style={isZez && styles.square} />
        {isZez && (
          <PressableArea
            accessibilityLabel="ZEZ"
            style={StyleSheet.absoluteFill}
            onPress={() => navigateTo('ZezBenefit')}
          >
            {({ pressed }) => <ZezBadge color={pressed ? primary300 : primary400} />}
          </PressableArea>
        )}
      </View>
      <View style={styles.nameRow}>
        <Typography size={20} fontWeight={600} textAlign="center" accessibilityRole="header">
          {getShortName(userData, '\n') || common.notSpecified}
        </Typography>
        <StyledTouchableOpacity
          accessibilityLabel={profile.profileEditing}
          hitSlop={UXTapZone}
          testID="PROFILE_SCREEN.EDIT_BUTTON"
          style={styles.edit}
          onPress={() => navigateTo('UserProfileEdit')}
        >
          <Typography icon={IconEnum.Edit} size={26} />
        </StyledTouchableOpacity>
      </View>
      {!!email && (
        <Typography size={14} colorVariant="SecondaryText">
          {email}
        </Typography>
      )}
      <Typography size={14} colorVariant="SecondaryText">
        {phone}
      </Typography>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 4 },
  portrait: { width: 150, height: 128 },
  square: { borderRadius: 0 },
  // Equal padding on both sides keeps the name centred.
  nameRow: { justifyContent: 'center', maxWidth: '100%', paddingHorizontal: 32 },
  edit: { position: 'absolute', right: 0 },
});
