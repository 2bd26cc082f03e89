/*
 * Draws a dealer on the map as a price tag above a round badge in the colours of the brand.
 * `DealerMarker` places the whole picture so that the centre of the badge, and not of the picture,
 * lies on the dealer's coordinates. The constants for the sizes feed both the anchor and the
 * styles, so the two stay in step.
 */
import { StyleSheet, View } from 'react-native';

import type { PricedDealerPoint } from '@/features/dealers/points/DealerMapPoint';
import { Marker } from '@/platform/maps';
import { BrandCodesEnum } from '@/services/constants/brands';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { COLORS } from '@/ui/theme/palettes';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

/**
 * The marker is TAG + BADGE = 24 + 40 = 64 high. The badge's centre is at 24 + 20 = 44, which
 * makes the vertical anchor 44 / 64 = 0.6875.
 */
const BADGE = 40;
const TAG = 24;
/** The centre of the badge, which is below the price tag. */
const ANCHOR = { x: 0.5, y: (TAG + BADGE / 2) / (TAG + BADGE) };

/**
 * A missing or unknown brand id gets the Arvel colours but no glyph, so the marker shows an empty
 * disc.
 */
function BrandMarkerContent({ brandId }: { brandId?: number | null }) {
  const themedStyles = useThemedStyles();
  const brand = brandId === BrandCodesEnum.Lunaro ? 'lunaro' : 'arvel';
  const hasGlyph = brandId === BrandCodesEnum.Lunaro || brandId === BrandCodesEnum.Arvel;
  return (
    <View style={[sharedLayoutStyles.center, styles.halo, themedStyles[`${brand}Primary400Opacity50BG`]]}>
      <View style={[sharedLayoutStyles.center, styles.disc, themedStyles[`${brand}Primary400BG`]]}>
        {hasGlyph && (
          <Typography
            icon={brand === 'lunaro' ? IconEnum.Lunaro32 : IconEnum.ARVEL32}
            size={20}
            color={COLORS.secondary100}
          />
        )}
      </View>
    </View>
  );
}

export function DealerMarker({
  item: { point, data },
  onPress,
}: {
  item: PricedDealerPoint;
  onPress: () => void;
}) {
  const { surface } = useThemedStyles();
  return (
    <Marker
      anchor={ANCHOR}
      label={`${data.Descr || data.Address || ''}, ${data.cost}`}
      point={point}
      onPress={onPress}
    >
      <View style={styles.marker}>
        <View style={[surface, styles.tag]}>
          <Typography size={12} fontWeight={600} numberOfLines={1}>
            {data.cost}
          </Typography>
        </View>
        <BrandMarkerContent brandId={data.BrandId} />
      </View>
    </Marker>
  );
}

/**
 * The tag's height of 22 and its margin of 2 add up to `TAG`; a change to one needs a change to
 * the other, or the anchor misses the badge. The disc of 32 inside the halo of 40 leaves a ring 4
 * wide.
 */
const styles = StyleSheet.create({
  marker: { alignItems: 'center' },
  tag: { justifyContent: 'center', height: TAG - 2, marginBottom: 2, paddingHorizontal: 6, borderRadius: 6 },
  halo: { width: BADGE, height: BADGE, borderRadius: BADGE / 2 },
  disc: { width: 32, height: 32, borderRadius: 16 },
});
