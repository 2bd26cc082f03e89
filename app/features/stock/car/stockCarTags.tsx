import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import type { StockTag } from '@/api/stock/vehicleRecords';
import { Typography } from '@/ui/kit/basics/Typography';
import { COLORS } from '@/ui/theme/palettes';

import type { References } from '../queries/collections';
import { useStockVehicleTagsQuery } from '../queries/listQueries';
import { useRudeLogisticStatusByIdQuery } from '../queries/referenceQueries';

interface StockCarTagProps extends Omit<StockTag, 'name'> {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** In the platform's colours, which know nothing of the theme. */
export function StockCarTag({ title, backgroundColor, borderColor, fontColor, style }: StockCarTagProps) {
  const ground = backgroundColor || COLORS.secondary700;
  return (
    <View style={[styles.tag, { backgroundColor: ground, borderColor: borderColor || ground }, style]}>
      <Typography size={14} colorVariant="white" color={fontColor}>
        {title}
      </Typography>
    </View>
  );
}

export function StockCarTagsGroup({
  tags,
  containerStyle,
}: {
  tags: References;
  containerStyle?: StyleProp<ViewStyle>;
}) {
  const items = useStockVehicleTagsQuery(tags).data;
  if (!items?.length) return null;
  return (
    <View style={[styles.group, containerStyle]}>
      {items.map(({ id, data }) => (
        <StockCarTag
          key={id}
          title={data.name}
          backgroundColor={data.backgroundColor}
          borderColor={data.borderColor}
          fontColor={data.fontColor}
        />
      ))}
    </View>
  );
}

/** The car's stage of delivery, once that is known. */
export function DeliveryTag({ statusId, style }: { statusId?: string; style?: StyleProp<ViewStyle> }) {
  const stage = useRudeLogisticStatusByIdQuery(statusId).data?.data;
  return !!stage?.name && <StockCarTag title={stage.name} backgroundColor={stage.color} style={style} />;
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 8,
  },
  group: { flexDirection: 'row', flexWrap: 'wrap', gap: 5 },
});
