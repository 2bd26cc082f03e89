/*
 * Shows a hint with a title, a text below it and an optional icon in front of the title.
 */
import { StyleSheet, View } from 'react-native';

import { lookUp } from '@/services/utils/lookUp';
import { capitalizeFirstLetter } from '@/services/utils/texts';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { PromptBlockData } from './contentBlock';

export function Prompt({ type, icon: iconName, title, text }: PromptBlockData) {
  const { danger, warning, green200 } = useAppTheme();
  // Keyed by the type of the prompt, not by the name of its icon, so the same icon can appear in
  // different colours.
  const iconColors = { danger, warning, readMore: green200, environment: green200 };
  // The name is matched after its first letter is raised, so "danger" finds the Danger icon.
  // Without a name or a match, icon is undefined and the title stands alone, without an empty box
  // beside it.
  const icon = iconName ? lookUp(IconEnum, capitalizeFirstLetter(iconName, true)) : undefined;
  return (
    <View style={sharedLayoutStyles.mb16}>
      <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
        {icon && (
          <View style={[sharedLayoutStyles.center, styles.icon]}>
            <Typography icon={icon} size={32} color={lookUp(iconColors, type)} />
          </View>
        )}
        <Typography style={sharedLayoutStyles.flexShrink}>{title}</Typography>
      </View>
      <Typography size={14}>{text}</Typography>
    </View>
  );
}

const styles = StyleSheet.create({ icon: { width: 32, height: 32 } });
