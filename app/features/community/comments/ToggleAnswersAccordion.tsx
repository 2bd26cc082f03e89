import type { ReactNode } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { UXTapZone8 } from '@/services/constants/layout';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface ToggleAnswersAccordionProps {
  label: string;
  isExpanded: boolean;
  isLoading: boolean;
  onToggle: () => void;
  children: ReactNode;
}

export function ToggleAnswersAccordion({
  label,
  isExpanded,
  isLoading,
  onToggle,
  children,
}: ToggleAnswersAccordionProps) {
  const { commonIcon } = useAppTheme();
  const { altBackground } = useThemedStyles();

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    onToggle();
  };

  return (
    <>
      <StyledTouchableOpacity
        aria-expanded={isExpanded}
        hitSlop={UXTapZone8}
        style={[styles.pill, altBackground]}
        onPress={toggle}
      >
        <Typography size={14}>{label}</Typography>
        <Typography icon={isExpanded ? IconEnum.ChevronUp : IconEnum.ChevronDown} size={20} />
      </StyledTouchableOpacity>
      {isExpanded && children}
      {isLoading && (
        <View style={[styles.pill, altBackground]}>
          <ActivityIndicator size={20} color={commonIcon} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: 4,
    height: 28,
    // The comment above has a bottom margin of its own.
    marginTop: 14,
    marginBottom: 16,
    paddingHorizontal: 12,
    borderRadius: 72,
  },
});
