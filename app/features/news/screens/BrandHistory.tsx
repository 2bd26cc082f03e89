/*
 * Shows the history of one of two brands as a list of chapters, between a brand picker and a
 * button that leads to the calendar of events. The chosen brand is the only state. It is turned
 * into a key that selects both the translated texts and the pictures, which are then matched by
 * their position in the list.
 */
import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { BrandPicker } from '@/ui/kit/brandPicker/BrandPicker';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { ModalTopBar } from '@/ui/kit/headers/ModalTopBar';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { arvelPictures } from '../artwork/arvelPictures';
import { lunaroPictures } from '../artwork/lunaroPictures';

/**
 * The keys must match those of the `brandHistory` translations, and the pictures must follow the
 * order of the chapters: the third chapter gets the entry at index 2. Where there is no entry, the
 * chapter is shown without a picture.
 */
const pictures = { arvel: arvelPictures, lunaro: lunaroPictures };

/**
 * Chapter titles serve as list keys, so they must be unique within a story.
 */
export function BrandHistory() {
  const { arvel, brandHistory } = useLocale().translations;
  // The button in the footer calls `replace`, which takes this screen off the stack, so going back
  // from the calendar does not return here.
  const navigation = useAppNavigation();
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const [brand, setBrand] = useState<BrandConfigEnum | null>(BrandConfigEnum.Arvel);
  // Any value other than Arvel, null included, selects `lunaro`. A further brand would need a case
  // here as well as its own pictures and texts.
  const story = brand === BrandConfigEnum.Arvel ? 'arvel' : 'lunaro';

  return (
    <FullScreenBackLayout
      useEffectsTheme={false}
      renderTopBar={<ModalTopBar title={arvel.titles.brandHistory} />}
    >
      <FlatList
        contentContainerStyle={paddingBottomLayoutTopHorizontal}
        data={brandHistory[story]}
        keyExtractor={({ title }) => title}
        ListHeaderComponent={
          <BrandPicker isNotNullable value={brand} setValue={setBrand} containerStyle={styles.picker} />
        }
        renderItem={({ item, index }) => <BrandHistoryItem {...item} img={pictures[story][index]} />}
        ListFooterComponent={
          <TypographicButton onClick={() => navigation.replace('CalendarOfEvents')}>
            {arvel.checkActualEvents}
          </TypographicButton>
        }
      />
    </FullScreenBackLayout>
  );
}

/**
 * Each part is optional, and a missing one takes no space in the column. `!!` matters for empty
 * strings: a bare `''` left by `&&` would be a string outside a text component, which React Native
 * does not allow.
 */
function BrandHistoryItem({ title, text, img }: { title?: string; text?: string; img?: ReactElement }) {
  return (
    <View style={[sharedLayoutStyles.gap16, sharedLayoutStyles.mb32]}>
      {!!title && (
        <Typography size={32} accessibilityRole="header">
          {title}
        </Typography>
      )}
      {!!text && (
        <Typography size={14} lineHeight="lh20" colorVariant="SecondaryText">
          {text}
        </Typography>
      )}
      {img && <View style={styles.picture}>{img}</View>}
    </View>
  );
}

/**
 * The radius is on the wrapper, so `overflow: 'hidden'` is needed to clip the picture inside to
 * the rounded corners.
 */
const styles = StyleSheet.create({
  picker: { marginBottom: 40 },
  picture: { marginBottom: 16, borderRadius: 20, overflow: 'hidden' },
});
