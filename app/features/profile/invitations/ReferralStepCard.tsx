import { useState } from 'react';
import { View, StyleSheet } from 'react-native';

import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonIcon } from '@/ui/kit/buttons/ButtonIcon';
import { ButtonIconSizeEnum } from '@/ui/kit/buttons/buttonLayoutStyles';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { GiftCardsLink } from './GiftCardsLink';

const icons: Partial<Record<string, IconGlyph>> = {
  share: IconEnum.Share,
  installApp: IconEnum.SmartPhone,
  bookingCar: IconEnum.Cart,
  benefit: IconEnum.Diamond,
  conditions: IconEnum.Car,
  result: IconEnum.LowFuel,
};

interface ReferralStepCardProps {
  /** Key in `icons`. */
  iconName: string;
  value: { title: string; description: string | { hyperText: string; text: string } };
}

export function ReferralStepCard({ iconName, value: { title, description } }: ReferralStepCardProps) {
  const { altBackground } = useThemedStyles();
  const [isOpen, setIsOpen] = useState(false);
  const icon = icons[iconName];

  return (
    <View style={[styles.card, altBackground]}>
      <StyledTouchableOpacity
        aria-expanded={isOpen}
        style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap16]}
        onPress={() => setIsOpen(!isOpen)}
      >
        {icon ? (
          <ButtonIcon icon={icon} sizeVariant={ButtonIconSizeEnum.Medium} />
        ) : (
          <View style={styles.noIcon} />
        )}
        <Typography size={18} fontWeight={600} style={sharedLayoutStyles.flex}>
          {title}
        </Typography>
      </StyledTouchableOpacity>
      {isOpen && (
        <Typography style={styles.description}>
          {typeof description === 'string' ? (
            description
          ) : (
            <>
              <GiftCardsLink text={description.hyperText} />
              {description.text}
            </>
          )}
        </Typography>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 8, borderRadius: 8 },
  noIcon: { width: 48, height: 48, borderRadius: 16 },
  description: { marginLeft: 60 },
});
