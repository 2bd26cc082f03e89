/*
 * Shows one sticker order as a card: the sticker itself, the dealer with a map button, and the
 * date of the visit. The first two parts appear only when their data exists, while the date line
 * is always there, so even an empty order gives a readable card. The outer component deals with
 * navigation and the date, and the inner one receives the fields of the item as props and opens
 * its description in a modal.
 */
import { format } from 'date-fns/format';
import { StyleSheet, View } from 'react-native';

import type { UnifiedFormOrder } from '@/api/shop/UnifiedFormApi';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ResizableImage } from '@/ui/media/images/ResizableImage';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { DatedLine } from './DatedLine';
import { shopSharedStyles } from '../shopSharedStyles';

const { flex, flexShrink, gap8, gap12, mt16, row, rowCenter } = sharedLayoutStyles;

/** Any part may be missing: the sticker may have been removed from the catalogue after the order. */
export function CarStickerOrdersListItem({ item, payload }: Partial<UnifiedFormOrder>) {
  // The date locale comes from the same hook as the labels and has to be passed to `format`
  // explicitly, because date-fns uses English by default.
  const { translations, dateLocale } = useLocale();
  const { surface } = useThemedStyles();
  const navigation = useAppNavigation();

  // The dealer name is turned into a boolean because an empty string would otherwise land directly
  // in a `View`, where React Native does not accept bare text. The visit line needs no condition:
  // without a payload its moment is undefined, which gives a dash. The `PPPp` pattern prints a
  // long date followed by the time.
  return (
    <View testID="STICKER_ORDER" style={[surface, shopSharedStyles.surface, gap12, mt16]}>
      {item && <Sticker {...item} />}
      {!!payload?.dealerName && (
        <View style={[rowCenter, gap8]}>
          <Typography fontWeight={600} style={flexShrink}>
            {payload.dealerName}
          </Typography>
          <StyledTouchableOpacity
            accessibilityLabel={translations.shop.createOrder.onMap}
            hitSlop={UXTapZone}
            onPress={() => navigation.navigate('DealersMap', { dealerPointId: payload.dealerPointId })}
          >
            <Typography icon={IconEnum.Location} size={24} colorVariant="primary400" />
          </StyledTouchableOpacity>
        </View>
      )}
      <DatedLine
        label={translations.carService.visitDate}
        moment={payload?.date}
        toText={(date) => format(date, 'PPPp', { locale: dateLocale })}
      />
    </View>
  );
}

/**
 * Rendered only for an existing item, so the props themselves are present, but the description,
 * price and image may each be empty.
 */
function Sticker({ name, description, price, image }: UnifiedFormOrder['item']) {
  const { carStock, shop } = useLocale().translations;
  const { altBackground, PrimaryText } = useAppTheme();
  const { showActionModal } = useActionCallback();

  // The title and icon are switched off, so the modal carries just the description. Nothing
  // depends on the answer, hence the discarded promise. The button that calls this exists only
  // when there is a description.
  const showDescription = () =>
    void showActionModal({
      text: description,
      isTitleDisabled: true,
      isIconDisabled: true,
      textStyle: { color: PrimaryText, fontSize: 16 },
    });

  // A price of 0 counts as no price and hides its tag. Without an image the text column takes the
  // whole row, since it is the part that grows. The name may shrink, which leaves room for the
  // question button beside a long name.
  return (
    <View style={[row, gap12]}>
      <View style={[flex, gap8]}>
        <View style={[rowCenter, gap8]}>
          <Typography size={20} style={flexShrink}>
            {name}
          </Typography>
          {!!description && (
            <StyledTouchableOpacity
              accessibilityLabel={shop.description}
              hitSlop={UXTapZone}
              onPress={showDescription}
            >
              <Typography icon={IconEnum.Question} size={20} colorVariant="primary400" />
            </StyledTouchableOpacity>
          )}
        </View>
        {!!price && (
          <View style={[styles.price, { backgroundColor: altBackground }]}>
            <Typography size={14} textAlign="center">
              {`${carStock.filters.from} ${formattedPrice(price)}`}
            </Typography>
          </View>
        )}
      </View>
      {!!image && <ResizableImage file={image} contentFit="cover" style={styles.picture} />}
    </View>
  );
}

/**
 * `alignSelf` keeps the price tag as wide as its text instead of stretching it over the column.
 */
const styles = StyleSheet.create({
  price: { alignSelf: 'flex-start', paddingHorizontal: 8, paddingVertical: 3, borderRadius: 8 },
  picture: { width: 130, height: 64, borderRadius: 8, overflow: 'hidden' },
});
