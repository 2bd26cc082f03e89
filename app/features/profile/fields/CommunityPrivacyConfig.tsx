/*
 * Offers three ways to show the user's name to other members and stores the chosen one in a form
 * field. The parent passes in the current names, which decide what can be chosen; the selection
 * itself lives in the form. Each card reports its own kind back, so the list can hand
 * `field.onChange` to all of them unchanged.
 */
import { useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { CommunityProfileResponsePrivacyTypeEnum } from '@/api/community/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { arrowKeyProps } from '@/ui/kit/choices/arrowKeys';
import { Radio } from '@/ui/kit/choices/Radio';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import type { PrivacyType } from './communityValues';

const { FullName, FirstName, Username } = CommunityProfileResponsePrivacyTypeEnum;

interface CommunityPrivacyConfigProps {
  /** Form field name. */
  name: string;
  /** Disables the options for names that the user has not entered. */
  firstName: string | undefined;
  lastName: string | undefined;
}

/** Chooses the name that other members see. */
export function CommunityPrivacyConfig({ name, firstName, lastName }: CommunityPrivacyConfigProps) {
  const { profile } = useLocale().translations;
  const { field } = useController<Record<string, PrivacyType>>({ name });
  // The full name needs at least one of the two names, the first name needs exactly that one, and
  // the username is always available. With only a last name entered, the first and third options
  // can be chosen and the second cannot. Empty strings count as missing.
  const cards = [
    { kind: FullName, subtitle: profile.lastnameAndName, isDisabled: !firstName && !lastName },
    { kind: FirstName, subtitle: profile.name, isDisabled: !firstName },
    { kind: Username, subtitle: profile.username, isDisabled: false },
  ];
  return (
    <View {...arrowKeyProps} role="radiogroup">
      {cards.map((card) => (
        <CommunityPrivacyCard
          key={card.kind}
          {...card}
          enabled={field.value === card.kind}
          onToggle={field.onChange}
        />
      ))}
    </View>
  );
}

interface CommunityPrivacyCardProps {
  kind: PrivacyType;
  subtitle: string;
  /**
   * Whether this option is the selected one. It is not the opposite of `isDisabled`.
   */
  enabled: boolean;
  isDisabled: boolean;
  /**
   * Receives the card's own kind and not a boolean, so pressing the selected card again would
   * write the same value and not clear it.
   */
  onToggle: (kind: PrivacyType) => void;
}

function CommunityPrivacyCard({ kind, subtitle, enabled, isDisabled, onToggle }: CommunityPrivacyCardProps) {
  const { secondary300BC } = useThemedStyles();
  return (
    <Radio
      isReverse
      label={subtitle}
      value={enabled}
      isDisabled={isDisabled}
      style={[styles.card, secondary300BC]}
      onClick={() => onToggle(kind)}
    />
  );
}

const styles = StyleSheet.create({ card: { paddingVertical: 16, borderBottomWidth: 1 } });
