/*
 * Shows a horizontal strip of category cards, each of which starts a search with a fixed query. A
 * press hands the query text to `onChoose`, while the card itself shows the translated label, so
 * what the user reads and what is searched for can differ. The card width and the gap feed both
 * the styles and the snapping, which keeps the scroll stops in line with the cards.
 */
import { StyleSheet } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';

import { layoutPadding } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { IconButton } from '@/ui/kit/buttons/IconButton';
import { getStripSnapping } from '@/ui/media/carousel/cardSnapping';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/** The search queries are always Russian, as the place search uses Russian. */
const categories = [
  ['parking', IconEnum.Parking, 'Стоянки'],
  ['chargingStations', IconEnum.Lightning, 'Станции зарядки электромобилей'],
  ['gas', IconEnum.Gas, 'Заправки'],
  ['service', IconEnum.ServiceMode, 'Автосервис'],
  ['shop', IconEnum.Shop, 'Автотовары'],
] as const;

/**
 * Together with `GAP` this gives a step of 104 + 8 = 112 from one card to the next. Change the
 * sizes here and not in the styles, or the snapping would drift away from the cards.
 */
const CARD_WIDTH = 104;
const GAP = 8;
const { listProps, cardStyle } = getStripSnapping(CARD_WIDTH + GAP);

/** Uses the ScrollView of react-native-gesture-handler: the sheet would handle the drags on any other. */
export function ZeltoTelematicsMapQuickSearch({ onChoose }: { onChoose: (query: string) => void }) {
  // Indexed by the category name, so a new category needs a label under the same key in the
  // translations.
  const labels = useLocale().translations.telematics.location.quickSearch;
  const { shadow } = useThemedStyles();
  const { secondary200 } = useAppTheme();

  // `style` repeats `listProps.style` because the later prop replaces the one from the spread.
  // With `handled`, a tap on a card works at once while the keyboard is open, instead of only
  // closing it.
  return (
    <ScrollView
      {...listProps}
      horizontal
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={[listProps.style, styles.strip, { borderBottomColor: secondary200 }]}
    >
      {categories.map(([name, icon, query]) => (
        <IconButton
          key={name}
          accessibilityLabel={labels[name]}
          icon={icon}
          style={[shadow, styles.card, cardStyle]}
          styleVariant={ButtonStyleVariantEnum.WhiteSecondary}
          onPress={() => onChoose(query)}
        >
          <Typography size={14} textAlign="center">
            {labels[name]}
          </Typography>
        </IconButton>
      ))}
    </ScrollView>
  );
}

/**
 * `flexGrow: 0` stops the ScrollView from filling the free height of its parent. The cards have a
 * minimum height instead of a fixed one, so a label that wraps onto more lines can make them
 * taller.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, borderBottomWidth: 1 },
  content: { gap: GAP, paddingHorizontal: layoutPadding, paddingTop: 10, paddingBottom: 20 },
  card: {
    flexDirection: 'column',
    justifyContent: 'flex-start',
    gap: 12,
    width: CARD_WIDTH,
    height: 'auto',
    minHeight: 116,
    paddingVertical: 14,
    paddingHorizontal: 12,
  },
});
