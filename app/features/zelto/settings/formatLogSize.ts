import { KILOBYTE, MEGABYTE } from '@/services/constants/limits';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { formatPlainNumber } from '@/services/utils/numberFormats';

/** For example "1,5 Kb". Uses megabytes only above 1 MB. */
export function formatLogSize(bytes: number): string {
  const { Kb, Mb } = localizedStrings.common;
  return bytes > MEGABYTE
    ? `${formatPlainNumber(bytes / MEGABYTE)} ${Mb}`
    : `${formatPlainNumber(bytes / KILOBYTE)} ${Kb}`;
}
