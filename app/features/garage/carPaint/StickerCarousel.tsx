import { Image } from 'expo-image';
import { useController } from 'react-hook-form';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { CarStickerResponse } from '@/api/content/carRecords';
import { layoutPadding, UXTapZone } from '@/services/constants/layout';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { getImageUri } from '@/services/utils/images';
import { formattedPrice } from '@/services/utils/numberFormats';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { FlatList } from '@/ui/kit/lists/FlatList';
import { getStripSnapping } from '@/ui/media/carousel/cardSnapping';
import { IconEnum } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { CarPaintFormValues } from './carPaintForm';
import { ElementWithActiveBorder } from './ElementWithActiveBorder';

const CARD_WIDTH = 142;
const CARD_GAP = 12;
const STEP = CARD_WIDTH + CARD_GAP;
const snapping = getStripSnapping(STEP);

interface StickerCardProps {
  sticker: CarStickerResponse;
  isActive: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

function StickerCard({
  sticker: { name, description, image, price },
  isActive,
  style,
  onPress,
}: StickerCardProps) {
  const { carStock, common } = useLocale().translations;
  const { altBackground } = useAppTheme();
  const { showActionModal } = useActionCallback();

  return (
    <View style={[styles.card, style]}>
      <ElementWithActiveBorder
        accessibilityRole="checkbox"
        containerStyle={styles.frame}
        isActive={isActive}
        style={{ backgroundColor: altBackground }}
        onPress={onPress}
      >
        <Image accessibilityLabel="" contentFit="cover" source={getImageUri(image)} style={styles.picture} />
        <View style={styles.texts}>
          <Typography size={14} fontWeight={600} numberOfLines={2}>
            {name}
          </Typography>
          {!!price && (
            <Typography size={12}>{`${carStock.filters.from} ${formattedPrice(price)}`}</Typography>
          )}
        </View>
      </ElementWithActiveBorder>
      {!!description && (
        <StyledTouchableOpacity
          accessibilityLabel={`${common.details}: ${name}`}
          hitSlop={UXTapZone}
          style={styles.info}
          onPress={() => void showActionModal({ text: description, isIconDisabled: true })}
        >
          <Typography icon={IconEnum.Question} size={16} color={COLORS.secondary600} />
        </StyledTouchableOpacity>
      )}
    </View>
  );
}

interface StickerCarouselProps {
  stickers: readonly CarStickerResponse[];
  /** Null if the user taps the selected sticker again. */
  onChoose: (sticker: CarStickerResponse | null) => void;
}

export function StickerCarousel({ stickers, onChoose }: StickerCarouselProps) {
  const { field } = useController<CarPaintFormValues, 'paint'>({
    name: 'paint',
    rules: requiredValidationRule,
  });
  const chosenId = field.value?.id;

  return (
    <FlatList
      {...snapping.listProps}
      horizontal
      contentContainerStyle={styles.list}
      data={stickers}
      extraData={chosenId}
      getItemLayout={(_data, index) => ({ index, length: STEP, offset: layoutPadding + index * STEP })}
      initialNumToRender={3}
      renderItem={({ item }) => (
        <StickerCard
          isActive={item.id === chosenId}
          sticker={item}
          style={snapping.cardStyle}
          onPress={() => onChoose(item.id === chosenId ? null : item)}
        />
      )}
      showsHorizontalScrollIndicator={false}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingLeft: layoutPadding, paddingRight: layoutPadding - CARD_GAP },
  card: { width: CARD_WIDTH, minHeight: 156, marginRight: CARD_GAP },
  frame: { flex: 1 },
  picture: { height: 74 },
  texts: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 8, paddingVertical: 6 },
  info: {
    position: 'absolute',
    top: 9,
    right: 9,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: COLORS.secondary100,
  },
});
