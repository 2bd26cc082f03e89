import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CommunityUserResponseRoleEnum } from '@/api/community/enumerations';
import { navigateTo } from '@/navigation/navigationRef';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography, type TypographyProps } from '@/ui/kit/basics/Typography';
import { IconEnum } from '@/ui/theme/icons';
import { TextColorEnum } from '@/ui/theme/textColors';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { useMyCommunityProfileQuery } from '../profileQueries';
import { getIsCommunityOfficialAccount } from './getIsCommunityOfficialAccount';

const { Zez } = CommunityUserResponseRoleEnum;

export interface CommunityUserNameProps extends TypographyProps {
  name?: string;
  userRole?: CommunityUserResponseRoleEnum;
  /** Positions the role badge absolutely, so that the name alone is centred. */
  isAbsolute?: boolean;
  isHighlighted?: boolean;
  notShowZezIcon?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** `children` follow on the same line. */
export function CommunityUserName({
  name = '',
  userRole,
  isAbsolute = false,
  isHighlighted = false,
  notShowZezIcon = false,
  containerStyle,
  style,
  children,
  ...textProps
}: CommunityUserNameProps) {
  const place = isAbsolute ? styles.besideRow : styles.afterName;
  return (
    <View style={[styles.row, containerStyle]}>
      <Typography
        size={14}
        fontWeight={400}
        {...textProps}
        style={[styles.name, style] as TypographyProps['style']}
      >
        {name}
      </Typography>
      {getIsCommunityOfficialAccount(userRole) && (
        <Typography
          icon={IconEnum.Official}
          size={12}
          colorVariant={isHighlighted ? 'white' : 'primary400'}
          style={place}
        />
      )}
      {userRole === Zez && !notShowZezIcon && <ZezBadge isHighlighted={isHighlighted} style={place} />}
      {children}
    </View>
  );
}

function ZezBadge({ isHighlighted, style }: { isHighlighted: boolean; style: ViewStyle }) {
  const { commonBackground, primary400BG } = useThemedStyles();
  const isViewerZez = useMyCommunityProfileQuery().data?.role === Zez;
  const look = [styles.badge, isHighlighted ? commonBackground : primary400BG, style];
  const glyph = (
    <Typography
      icon={IconEnum.ARVEL}
      size={12}
      colorVariant={isHighlighted ? 'primary400' : TextColorEnum.Alternative}
    />
  );

  // A plain View: a disabled button would catch the tap meant for the parent.
  if (!isViewerZez) return <View style={look}>{glyph}</View>;
  return (
    <StyledTouchableOpacity
      accessibilityRole="link"
      accessibilityLabel="ZEZ"
      style={look}
      onPress={() => navigateTo('ZezBenefit')}
    >
      {glyph}
    </StyledTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  name: { flexShrink: 1 },
  afterName: { marginLeft: 5 },
  besideRow: { position: 'absolute', right: -21 },
  badge: { paddingHorizontal: 5, paddingVertical: 2, borderRadius: 10 },
});
