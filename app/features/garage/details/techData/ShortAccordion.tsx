import { type ReactNode, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface ShortAccordionProps {
  label: string;
  expandedLabel: string;
  children: ReactNode;
  expandedChildren: ReactNode;
}

/** Unlike `Accordion`, it replaces the short content with the full content. */
export function ShortAccordion({ label, expandedLabel, children, expandedChildren }: ShortAccordionProps) {
  const { altBackground } = useThemedStyles();
  const [isExpanded, setIsExpanded] = useState(false);
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(!isExpanded);
  };

  return (
    <View>
      {!isExpanded && children}
      <StyledTouchableOpacity
        aria-expanded={isExpanded}
        hitSlop={UXTapZone}
        style={[sharedLayoutStyles.rowCenter, styles.pill, altBackground]}
        onPress={toggle}
      >
        <Typography size={14}>{isExpanded ? expandedLabel : label}</Typography>
        <Typography icon={isExpanded ? IconEnum.ChevronUp : IconEnum.ChevronDown} size={20} />
      </StyledTouchableOpacity>
      {isExpanded && expandedChildren}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    justifyContent: 'center',
    gap: 4,
    width: 120,
    height: 28,
    marginTop: 24,
    marginBottom: 16,
    borderRadius: 14,
  },
});
