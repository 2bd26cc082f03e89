/*
 * Lays out the community part of the profile editor: visible name, topics and background. Each
 * control binds itself to the surrounding form by a dotted path into `community`, so no values or
 * callbacks pass through here except the two names that the privacy options depend on.
 */
import { useWatch } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';

import type { EditorValues } from './editorValues';
import { CommunityBGConfig } from '../fields/CommunityBGConfig';
import { CommunityPrivacyConfig } from '../fields/CommunityPrivacyConfig';
import { CommunityTagsConfig } from '../fields/CommunityTagsConfig';

export function ProfileSettingsCommunityConfig() {
  const texts = useLocale().translations.community.profile;
  // Reads the unsaved names from the form context, not from the stored profile. When the user
  // clears the first name on the personal page, the option that needs it is disabled at once.
  const [firstName, lastName] = useWatch<EditorValues, ['firstName', 'lastName']>({
    name: ['firstName', 'lastName'],
  });
  return (
    <>
      <CommunityPrivacyConfig name="community.privacyType" firstName={firstName} lastName={lastName} />
      <Typography size={16} accessibilityRole="header" style={styles.heading}>
        {texts.interestingTopics}
      </Typography>
      <CommunityTagsConfig name="community.tags" />
      <Typography size={16} accessibilityRole="header" style={styles.heading}>
        {texts.profileAppearance}
      </Typography>
      <CommunityBGConfig name="community.backgroundId" />
    </>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: 20, marginBottom: 8 } });
