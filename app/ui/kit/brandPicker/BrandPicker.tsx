import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Row } from '@/ui/kit/cards/Row';
import { BrandPicture } from '@/ui/media/artwork/BrandPicture';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import { BrandPickerItem } from './BrandPickerItem';

export interface BrandPickerProps {
  value: BrandConfigEnum | null;
  setValue: (brand: BrandConfigEnum | null) => void;
  /** Also offers the third brand. */
  showTavrin?: boolean;
  /** If true, a tap on the selected brand keeps it; otherwise it clears the selection. */
  isNotNullable?: boolean;
  /** Shows only the selected brand. */
  disabled?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const brands = Object.values(BrandConfigEnum);

export function BrandPicker({
  value,
  setValue,
  showTavrin = false,
  isNotNullable = false,
  disabled = false,
  containerStyle,
}: BrandPickerProps) {
  const shownBrands = brands.filter(
    (brand) => (showTavrin || brand !== BrandConfigEnum.Tavrin) && (!disabled || brand === value),
  );
  const handlePress = (brand: BrandConfigEnum) => {
    if (brand !== value) setValue(brand);
    else if (!isNotNullable) setValue(null);
  };

  return (
    <Row style={[styles.row, containerStyle]}>
      {shownBrands.map((brand) => (
        <BrandPickerItem
          key={brand}
          label={brand}
          image={<BrandPicture brand={brand} />}
          isActive={brand === value}
          disabled={disabled}
          onPress={() => handlePress(brand)}
        />
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({ row: { flexWrap: 'wrap', gap: 12 } });
