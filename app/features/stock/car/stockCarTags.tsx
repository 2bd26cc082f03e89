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

/** The colours come from the platform and do not depend on the theme. */
export function StockCarTag({ title, backgroundColor, borderColor, fontColor, style }: StockCarTagProps) {
  const background = backgroundColor || COLORS.secondary700;
  return (
    <View
      style={[styles.tag, { backgroundColor: background, borderColor: borderColor || background }, style]}
    >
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

export function DeliveryTag({ statusId, style }: { statusId?: string; style?: StyleProp<ViewStyle> }) {
  const status = useRudeLogisticStatusByIdQuery(statusId).data?.data;
  return !!status?.name && <StockCarTag title={status.name} backgroundColor={status.color} style={style} />;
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
