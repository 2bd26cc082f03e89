import { StyleSheet, View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { lookUp } from '@/services/utils/lookUp';
import { Typography } from '@/ui/kit/basics/Typography';
import { CheckboxGroup } from '@/ui/kit/choices/CheckboxGroup';
import { Input } from '@/ui/kit/forms/Input';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import type { PriceRange, StockFilterValues } from './stockFilter';
import { ColorInfo } from '../car/ColorInfo';
import type { StockFilterGroup } from '../queries/listQueries';

const money = { precision: 0, delimiter: ' ', unit: '₽', suffixUnit: '' } as const;

interface FilterGroupProps {
  group: StockFilterGroup;
  values: StockFilterValues;
  onChange: (changes: StockFilterValues) => void;
}

/** A filter with the matching control. Null for unknown filters. */
export function FilterGroup({ group: { filterKey, items }, values, onChange }: FilterGroupProps) {
  const { car, carStock, formatString } = useLocale().translations;
  const headings = {
    price: carStock.cost,
    drivetrain: carStock.drivetrain,
    engine: car.engine,
    gearbox: car.gearbox,
    logisticStatus: car.logisticStatus,
    tags: car.tags,
    version: formatString(carStock.equipment, ''),
    exterior: car.color,
  };
  const heading = lookUp(headings, filterKey);
  if (!heading || (filterKey !== 'price' && items.length === 0)) return null;

  const renderControl = () => {
    if (filterKey === 'price')
      return <PriceInputs value={values.price} onChange={(price) => onChange({ price })} />;
    if (filterKey === 'exterior')
      return (
        <ColorPicker
          options={items}
          value={values.exteriors as string[] | undefined}
          onChange={(exteriors) => onChange({ exteriors })}
        />
      );
    return (
      <CheckboxGroup
        options={items}
        labelField="data.name"
        valueField="id"
        value={values[filterKey] as string[] | undefined}
        onChange={(ids) => onChange({ [filterKey]: ids })}
      />
    );
  };

  return (
    <View style={sharedLayoutStyles.gap12}>
      <Typography fontWeight={600} accessibilityRole="header">
        {heading}
      </Typography>
      {renderControl()}
    </View>
  );
}

function PriceInputs({
  value,
  onChange,
}: {
  value?: PriceRange | null;
  onChange: (range: PriceRange) => void;
}) {
  const { from, to } = useLocale().translations.carStock.filters;
  const renderBound = (bound: keyof PriceRange, label: string) => (
    <View style={sharedLayoutStyles.flex}>
      <InputBase<number | null>
        label={label}
        value={value?.[bound]}
        onChange={(amount) => onChange({ ...value, [bound]: amount || undefined })}
        renderControl={(control) => (
          <Input
            {...control}
            type="money"
            options={money}
            keyboardType="number-pad"
            testID={`PRICE.${bound}`}
          />
        )}
      />
    </View>
  );
  return (
    <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap24]}>
      {renderBound('gt', from)}
      {renderBound('lt', to)}
    </View>
  );
}

interface ColorPickerProps {
  options: StockFilterGroup['items'];
  value?: string[];
  onChange: (ids: string[]) => void;
}

function ColorPicker({ options, value = [], onChange }: ColorPickerProps) {
  const toggle = (id: string) =>
    onChange(value.includes(id) ? value.filter((chosen) => chosen !== id) : [...value, id]);
  return (
    <View style={styles.colors}>
      {options.map(({ id, data }) => (
        <ColorInfo
          key={id}
          hideText
          size={36}
          color={data.color}
          activeColor={value.includes(id)}
          onPress={() => toggle(id)}
        >
          {data.name}
        </ColorInfo>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  colors: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 12 },
});
