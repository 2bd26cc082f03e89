/*
 * Fills a recycling list with a thousand generated cards, each with a remote picture, two texts, a
 * stock tag and a button for comparing. The data is built once when the module loads and stays the
 * same afterwards. What changes is the list of compared ids, held by the section; a card only
 * receives its own flag and reports presses by id.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { API_URL } from '@/services/config/environment';
import { Typography } from '@/ui/kit/basics/Typography';
import { Badge } from '@/ui/kit/cards/Badge';
import { Tag } from '@/ui/kit/cards/Tag';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { GallerySample } from '../GallerySample';

const colors = ['D7263D', '3683F6', '63AEC1', 'F4A259', '5BA900'];
/**
 * Four entries against five colours: the two cycles fall out of step, so a pair of colour and
 * equipment returns only after 20 cards.
 */
const equipment = ['полный привод', 'зимний пакет', 'панорамная крыша', 'подогрев всех сидений'];

/**
 * Ids start at 1 while the cycles use the index from 0. Index 5 gives id 6, the first colour
 * again, the second equipment, and in stock since 5 % 3 is 2. Index 3 gives id 4 and is not in
 * stock. The id in the picture's name makes each address different, so no two cards share a
 * picture.
 */
const cars = Array.from({ length: 1000 }, (_, index) => ({
  id: index + 1,
  picture: `${API_URL}/images/192x192/road-${colors[index % colors.length]}-${index + 1}.svg`,
  text: `Автоматическая коробка передач, ${equipment[index % equipment.length]}`,
  isInStock: index % 3 !== 0,
}));
type Car = (typeof cars)[number];

/** A thousand cards with all parts of the app's real cards. The scrolling benchmark uses this list. */
export function LongListSection() {
  const [compared, setCompared] = useState<readonly number[]>([]);
  // Removes the id if present, otherwise appends it: with [2, 5], toggling 2 gives [5] and
  // toggling 7 gives [2, 5, 7]. The result is a new array each time, and the list relies on that
  // to notice the change.
  const toggle = (id: number) =>
    setCompared((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  // The data array never changes, so extraData is what tells FlashList to render its visible cards
  // again after a toggle. Without it a badge could keep its old look.
  return (
    <GallerySample title="1,000 cards" style={styles.list}>
      <FlashList
        nestedScrollEnabled
        data={cars}
        extraData={compared}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CarCard car={item} isCompared={compared.includes(item.id)} onCompare={toggle} />
        )}
        testID="GALLERY.LONG_LIST"
      />
    </GallerySample>
  );
}

interface CarCardProps {
  car: Car;
  isCompared: boolean;
  onCompare: (id: number) => void;
}

/**
 * Holds no state of its own. FlashList reuses card instances for other cars while scrolling, so
 * state kept here would show up on the wrong car.
 */
function CarCard({ car, isCompared, onCompare }: CarCardProps) {
  const { surface } = useThemedStyles();
  return (
    <View style={[surface, styles.card]} testID="GALLERY.LONG_LIST_CARD">
      <ResizableImage file={car.picture} style={styles.picture} />
      <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.gap4]}>
        <Typography fontWeight={600} numberOfLines={1}>
          {`Автомобиль ${car.id}`}
        </Typography>
        <Typography size={14} colorVariant="SecondaryText" numberOfLines={2}>
          {car.text}
        </Typography>
        <View style={[sharedLayoutStyles.rowCenterBetween, sharedLayoutStyles.mt4]}>
          <Tag
            text={car.isInStock ? 'В наличии' : 'В пути'}
            fontSize={12}
            colorVariant="altBackground"
            isEnabled
            dotBackgroundVariant={car.isInStock ? 'green200BG' : 'secondary500BG'}
          />
          <Badge isActive={isCompared} size={12} onPress={() => onCompare(car.id)}>
            Сравнить
          </Badge>
        </View>
      </View>
    </View>
  );
}

/**
 * The list's margin of -16 and the card's 16 cancel out, so the cards still line up with the other
 * samples; change both together.
 */
const styles = StyleSheet.create({
  // Room for the shadows of the cards.
  list: { height: 600, marginHorizontal: -16 },
  card: { flexDirection: 'row', gap: 12, marginVertical: 6, marginHorizontal: 16, padding: 12 },
  picture: { width: 96, height: 96, borderRadius: 12 },
});
