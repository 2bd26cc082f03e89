import { rubleCode } from '@/services/constants/characters';

type Numeric = number | null | undefined;

// Always in the Russian format. `Intl.NumberFormat` is slow to create, so it is created on first use.
const createFormat = (options: Intl.NumberFormatOptions) => {
  let formatter: Intl.NumberFormat | undefined;
  return (value: Numeric): string => {
    formatter ??= new Intl.NumberFormat('ru-RU', options);
    return formatter.format(value || 0);
  };
};

/** An integer with grouped digits: "1 234 568". */
export const formatNumber = createFormat({ maximumFractionDigits: 0 });

/** Up to three decimals: "1 234 567,891". */
export const formatPlainNumber = createFormat({ maximumFractionDigits: 3 });

/** Roubles. Kopecks are shown only if they are not zero: "1 500 ₽". */
export const formattedPrice = createFormat({
  style: 'currency',
  currency: rubleCode,
  minimumFractionDigits: 0,
  maximumFractionDigits: 2,
});
