import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { isTabScreen } from './navigationRef';

// Kept out of the text tables: these words go with the last route that shows them.
const words: Record<string, string> = { en: 'This screen is not built yet', ru: 'Этот экран ещё не готов' };

/** Stands in for every route whose screen is still to be built. */
export function UnbuiltScreen() {
  const { name } = useRoute();
  const { currentLocale } = useLocale();
  return (
    <FullScreenBackLayout title={name} isBackHidden={isTabScreen(name)} testID={`UNBUILT_${name}`}>
      <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.center, { gap: 16 }]}>
        <Typography icon={IconEnum.Service} size={96} colorVariant="secondary400" />
        <Typography colorVariant="SecondaryText">{words[currentLocale]}</Typography>
      </View>
    </FullScreenBackLayout>
  );
}
