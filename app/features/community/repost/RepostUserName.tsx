import type { StyleProp, ViewStyle } from 'react-native';

import type { CommunityPostParent } from '@/api/community/postRecords';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import type { TextColorName } from '@/ui/theme/themedStyles';

import { CommunityUserName, type CommunityUserNameProps } from '../people/CommunityUserName';

const { flexShrink, gap4, rowCenter } = sharedLayoutStyles;

interface RepostUserNameProps extends CommunityUserNameProps {
  repost: CommunityPostParent;
  userNameContainerStyle?: StyleProp<ViewStyle>;
  iconColorVariant?: TextColorName;
}

/** Author of the original post, as a link to that post. */
export function RepostUserName({
  repost,
  containerStyle,
  userNameContainerStyle,
  iconColorVariant = 'SecondaryText',
  ...nameProps
}: RepostUserNameProps) {
  const navigation = useAppNavigation();
  return (
    <StyledTouchableOpacity
      accessibilityRole="link"
      style={[rowCenter, flexShrink, gap4, containerStyle]}
      onPress={() => navigation.push('CommunityPostDetail', { id: repost.id })}
    >
      <Typography icon={IconEnum.Repost} colorVariant={iconColorVariant} />
      <CommunityUserName
        name={repost.user?.name}
        userRole={repost.user?.role}
        numberOfLines={1}
        fontWeight={600}
        colorVariant="SecondaryText"
        containerStyle={userNameContainerStyle}
        {...nameProps}
      />
    </StyledTouchableOpacity>
  );
}
