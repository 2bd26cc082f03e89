import { StyleSheet, View } from 'react-native';

import type { ExternalCarDetailResponse } from '@/api/users/externalCarRecords';
import { ANY_CAR_VERSION_KEY } from '@/features/cars/carImages/carImageMap';
import { CarPicture } from '@/features/cars/carImages/CarPicture';
import { useCarImagesQuery } from '@/features/cars/carImages/queries';
import { screenWidth } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Container } from '@/ui/kit/layout/Container';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

interface CarPortraitProps {
  car: ExternalCarDetailResponse;
  name?: string;
  vin: string;
  brandId?: number;
  /** By default the picture comes from the catalogue. */
  imageUrl?: string;
}

export function CarPortrait({ car, name, vin, brandId, imageUrl }: CarPortraitProps) {
  const { common } = useLocale().translations;
  const { secondary300BC } = useThemedStyles();
  const { data: foundImageUrl } = useCarImagesQuery(
    {
      filterBrands: [brandId],
      filterModels: [car.modelId],
      filterVersions: [car.versionId, ANY_CAR_VERSION_KEY],
      filterColors: [car.colorId],
      filterTags: ['default'],
    },
    { enabled: !imageUrl },
  );

  return (
    <View style={styles.portrait}>
      <Container isFlex={false} style={sharedLayoutStyles.gap4}>
        <Typography size={18} fontWeight={600} accessibilityRole="header">
          {name}
        </Typography>
        <Typography size={18}>{`${common.vin}: ${vin}`}</Typography>
        <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8, sharedLayoutStyles.mt8]}>
          <Typography size={14} style={sharedLayoutStyles.flex}>
            {car.bodyTypeName}
          </Typography>
          {!!car.colorHex && <View style={[styles.dot, secondary300BC, { backgroundColor: car.colorHex }]} />}
          <Typography size={14} style={sharedLayoutStyles.flexShrink}>
            {car.colorName}
          </Typography>
        </View>
      </Container>
      <CarPicture uri={imageUrl || foundImageUrl} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  // Otherwise browsers scroll horizontally, because the picture is wider than the screen.
  portrait: { gap: 16, overflow: 'hidden' },
  // The border keeps the dot visible if it has the same colour as the background.
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: StyleSheet.hairlineWidth },
  picture: { alignSelf: 'center', width: screenWidth * 1.2, height: 196 },
});
