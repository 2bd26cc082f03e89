import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

/** A heading that shows and hides what stands under it; closed at first. */
export function FoldingSection({
  title,
  size,
  children,
}: PropsWithChildren<{ title: string; size: 14 | 16 }>) {
  const [isOpen, setIsOpen] = useState(false);
  const colorVariant = isOpen ? 'primary400' : undefined;
  return (
    <View>
      <StyledTouchableOpacity
        accessibilityLabel={title}
        aria-expanded={isOpen}
        style={[sharedLayoutStyles.rowCenter, styles.head]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Typography size={size} colorVariant={colorVariant} style={sharedLayoutStyles.flex}>
          {title}
        </Typography>
        <Typography
          icon={isOpen ? IconEnum.ChevronUp : IconEnum.ChevronDown}
          size={16}
          colorVariant={colorVariant}
        />
      </StyledTouchableOpacity>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({ head: { paddingVertical: 8 } });
