/*
 * Lays out the warranty conditions from the translations as a scrolling page with a picture at the
 * top, without state or requests.
 */
import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';

import { WarrantyPicture } from '../artwork/PagePictures';
import { DotItem } from '../information/DotItem';

export function ServiceArvelWarranty() {
  const texts = useLocale().translations.carService;
  const { paddingBottomHorizontal } = useSafeAreaStyles();

  // The conditions are an array in the translations, so a language can have more or fewer of them
  // without a change here. Each text is also its React key, so the same condition must not appear
  // twice in one language.
  return (
    <FullScreenBackLayout
      title={texts.arvelWarranty}
      useScrollView
      useEffectsTheme={false}
      contentContainerStyle={[paddingBottomHorizontal, sharedLayoutStyles.gap32]}
    >
      <WarrantyPicture />
      <View style={sharedLayoutStyles.gap8}>
        <Typography accessibilityRole="header" size={18}>
          {texts.warrantyConditions}
        </Typography>
        <Typography size={14}>{texts.warrantyPrompt}</Typography>
      </View>
      <View style={sharedLayoutStyles.gap16}>
        {texts.warrantyList.map((condition) => (
          <DotItem key={condition}>{condition}</DotItem>
        ))}
      </View>
      <Typography size={14}>{texts.warrantyAdditionalInfo}</Typography>
    </FullScreenBackLayout>
  );
}
