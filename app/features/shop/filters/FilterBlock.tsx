/*
 * Renders one filter with the control for its type: a switch, a pair of money fields or a list of
 * checkboxes. The value comes from the parent, and each change is reported as a complete new value
 * for this filter, not as a difference. The parent must pass that value back for the control to
 * show it.
 */
import { StyleSheet, View } from 'react-native';

import type { ShopFilterResponse } from '@/api/shop/catalogRecords';
import { ShopFilterResponseTypeEnum } from '@/api/shop/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { capitalizeFirstLetter } from '@/services/utils/texts';
import { Typography } from '@/ui/kit/basics/Typography';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { ThemedSwitch } from '@/ui/kit/choices/ThemedSwitch';
import { Input } from '@/ui/kit/forms/Input';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import {
  isShopCatalogFilterPrice,
  type ShopFilterOptions,
  type ShopFilterValue,
} from '../filterState/filterConversions';

/**
 * The flag type is renamed because `Checkbox` is already the name of the imported component.
 */
const { Range, Checkbox: Flag, CheckboxGroup, Color } = ShopFilterResponseTypeEnum;

interface FilterBlockProps {
  filter: ShopFilterResponse;
  /**
   * Undefined shows as a switch that is off, a range without limits or options without ticks.
   */
  value: ShopFilterValue | undefined;
  onChange: (value: ShopFilterValue) => void;
}

export function FilterBlock(props: FilterBlockProps) {
  const { currentLocale } = useLocale();
  const { secondary300BC } = useThemedStyles();
  const { filter, value, onChange } = props;
  const { code, name, type } = filter;
  // The service returns filter names only in Russian.
  const words = currentLocale === 'ru' ? name : capitalizeFirstLetter(code);
  // The range fields take money, so the currency sign is added to the heading in each language.
  const title = type === Range ? `${words}, ₽` : words;

  return (
    <View style={[styles.block, secondary300BC]}>
      {type === Flag ? (
        <View style={sharedLayoutStyles.rowCenterBetween}>
          <Typography size={14}>{title}</Typography>
          <ThemedSwitch accessibilityLabel={title} value={value === true} onValueChange={onChange} />
        </View>
      ) : (
        <>
          {!!title && (
            <Typography size={16} accessibilityRole="header" style={styles.title}>
              {title}
            </Typography>
          )}
          {type === Range ? <RangeControl {...props} /> : <OptionsControl {...props} />}
        </>
      )}
    </View>
  );
}

/**
 * Edits one limit at a time and reports both, so the other limit is carried over.
 */
function RangeControl({ value, onChange }: FilterBlockProps) {
  const { filters: texts } = useLocale().translations.carStock;
  // A missing value, or one of another shape, starts as an empty range. Entering 900 as the upper
  // limit then reports { from: null, to: 900 }, which has both keys and passes the range check in
  // the conversions.
  const range = isShopCatalogFilterPrice(value) ? value : { from: null, to: null };
  return (
    <View style={styles.range}>
      {(['from', 'to'] as const).map((bound) => (
        <InputBase<number | null>
          key={bound}
          label={texts[bound]}
          value={range[bound]}
          keyboardType="number-pad"
          style={sharedLayoutStyles.flex}
          renderControl={(control) => (
            <Input
              {...control}
              type="money"
              options={{ unit: '₽' }}
              // The field shows 0 as empty, so 0 must not be applied as a limit.
              onChange={(amount: number | null) => onChange({ ...range, [bound]: amount || null })}
            />
          )}
        />
      ))}
    </View>
  );
}

function OptionsControl({ filter: { type, value: options }, value, onChange }: FilterBlockProps) {
  // Separates a supported type that came without options from a type that has no control here, as
  // each shows its own text.
  const isKnown = type === CheckboxGroup || type === Color;
  if (!isKnown || !options?.length) {
    return (
      <Typography size={14} style={styles.option}>
        {isKnown ? 'No options' : 'No suitable picker'}
      </Typography>
    );
  }
  // The cast is unchecked, so the parent must pass the value that belongs to this filter's code.
  const ticked = (value || {}) as ShopFilterOptions;
  // A ticked option stays enabled even if the service disables it, because the user could not
  // untick it otherwise. Unticking keeps the key, so { 11: true } becomes { 11: false }. The
  // conversion to stored filters removes such keys later.
  return options.map(({ id, name, disabled }) => (
    <Checkbox
      key={id}
      isGroup
      label={name}
      value={ticked[id]}
      isDisabled={disabled && !ticked[id]}
      containerStyle={styles.option}
      onChange={(isOn) => onChange({ ...ticked, [id]: isOn })}
    />
  ));
}

const styles = StyleSheet.create({
  block: { marginTop: 24, paddingTop: 24, borderTopWidth: 1 },
  title: { marginBottom: 4 },
  range: { flexDirection: 'row', gap: 32 },
  option: { marginTop: 12 },
});
