import { StyleSheet, View } from 'react-native';

import { CommunityProfileResponseRoleEnum } from '@/api/community/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { PostPined, type PostPinedProps } from './PostPined';

const icons = {
  warning: IconEnum.Warning,
  share: IconEnum.Share,
  trash: IconEnum.Trash,
  cross: IconEnum.Cross,
  unlock: IconEnum.Unlock,
  edit: IconEnum.Edit,
};

export type OptionKey = keyof typeof icons;

interface OptionsModalProps extends Pick<PostPinedProps, 'postId' | 'isAttached' | 'isAdvertising'> {
  onClose: (picked: OptionKey) => void;
  activeOptions?: readonly OptionKey[];
  /** Changes the label of "trash" from "Unsubscribe" to "Delete". */
  isMyPost?: boolean;
  canPin?: boolean;
  role?: CommunityProfileResponseRoleEnum;
}

export function OptionsModal({
  onClose,
  activeOptions = ['warning', 'share', 'trash'],
  isMyPost = false,
  canPin = false,
  role,
  ...pins
}: OptionsModalProps) {
  const { common, community } = useLocale().translations;
  const { altBackground } = useThemedStyles();
  const labels: Record<OptionKey, string> = {
    warning: community.report.title,
    share: common.share,
    trash: isMyPost ? common.delete : community.profile.cancelSubscription,
    cross: community.profile.cross,
    unlock: community.profile.unlock,
    edit: community.profile.edit,
  };

  return (
    <View style={styles.sheet}>
      <View style={styles.grid}>
        {activeOptions.map((option) => (
          <StyledTouchableOpacity
            key={option}
            style={[sharedLayoutStyles.center, styles.cell, altBackground]}
            onPress={() => onClose(option)}
          >
            <Typography icon={icons[option]} size={24} />
            <Typography size={12} colorVariant="SecondaryText" textAlign="center">
              {labels[option]}
            </Typography>
          </StyledTouchableOpacity>
        ))}
      </View>
      {canPin && (
        <PostPined {...pins} canPinFirst={role === CommunityProfileResponseRoleEnum.OfficialAccount} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 20 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  // Up to three cells per row; fewer share its width.
  cell: {
    flexBasis: '30%',
    flexGrow: 1,
    gap: 8,
    paddingVertical: 16,
    paddingHorizontal: 4,
    borderRadius: 16,
  },
});
