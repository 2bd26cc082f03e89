/*
 * Shows an icon, a title and one button in the middle of the screen. The caller may pass its own
 * icon and title as route params.
 */
import { StyleSheet, View } from 'react-native';

import { navigateTo } from '@/navigation/navigationRef';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Title } from '@/ui/text/Title';
import { IconEnum } from '@/ui/theme/icons';

/** Replaces the screen of a deleted post or member. */
export function NotFound() {
  const { community, system } = useLocale().translations;
  // Each default works alone: a caller that passes only a title still gets the sad face. Defaults
  // replace `undefined` but not `null`. The button below goes to the community tab and not one
  // step back, so it doesn't depend on which screens came before.
  const { icon = IconEnum.Sadface, title = community.notFound } = useRouteParams('NotFound') ?? {};

  return (
    <View style={[sharedLayoutStyles.center, styles.screen]} testID="NOT_FOUND">
      <Typography icon={icon} size={120} colorVariant="SecondaryText" />
      <Title
        level={3}
        fontWeight={700}
        textAlign="center"
        colorVariant="secondary500"
        style={sharedLayoutStyles.mv32}
      >
        {title}
      </Title>
      <ButtonWithText
        text={system.back}
        styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
        style={styles.button}
        onPress={() => navigateTo('Tabs', { screen: 'Community' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, padding: 32 }, button: { alignSelf: 'stretch' } });
