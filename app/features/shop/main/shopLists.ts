/*
 * Turns the configured category ids of two brands into catalogue filters, one for each list of the
 * shop. Ids are cleaned and converted to strings first, then joined in an order that depends on
 * the list. The main brand affects only the two top lists.
 */
import type { ShopCatalogFilterBodyDto } from '@/api/shop/catalogRecords';
import { ShopCatalogFilterBodyDtoTabsEnum } from '@/api/shop/enumerations';
import type { AppConfig } from '@/services/constants/appConfig';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

const tabs = [ShopCatalogFilterBodyDtoTabsEnum.TopMonth, ShopCatalogFilterBodyDtoTabsEnum.TopWeek];

/** Ids in the configuration are numbers and may be missing. The shop expects strings. */
const toIds = (...ids: (number | string | null | undefined)[]) => ids.filter((id) => id != null).map(String);
/**
 * Some lists need undefined instead of an empty array; `search`, `topPreview` and the brand lists
 * keep the empty array.
 */
const unlessEmpty = (ids: string[]) => (ids.length ? ids : undefined);

/** Filters of the lists that the main screen shows or opens. */
export function getShopLists(
  roots: Partial<AppConfig['shopCategoryBrandIds']> | undefined,
  mainBrand: BrandConfigEnum | null | undefined,
) {
  const { ARVEL, LUNARO } = roots ?? {};
  const arvel = toIds(ARVEL?.driver, ARVEL?.vehicle);
  const lunaro = toIds(LUNARO?.driver, LUNARO?.vehicle);
  const all = [...arvel, ...lunaro];
  // Matters only when a main brand is set. Each brand other than Arvel gets the Lunaro ids.
  const own = mainBrand === BrandConfigEnum.Arvel ? arvel : lunaro;
  // With Arvel ids 1 and 2 and Lunaro ids 3 and 4, a guest gets 1, 2, 3, 4 in `topPreview` and
  // `top`, and 4, 2 in `vehicle`, where Lunaro comes first. A Lunaro owner gets 3, 4 in
  // `topPreview` and undefined in `top`.
  return {
    search: { rootCategoryIds: all },
    vehicle: { rootCategoryIds: unlessEmpty(toIds(LUNARO?.vehicle, ARVEL?.vehicle)) },
    driver: { rootCategoryIds: unlessEmpty(toIds(LUNARO?.driver, ARVEL?.driver)) },
    topPreview: { rootCategoryIds: mainBrand ? own : all, tabs },
    top: { rootCategoryIds: mainBrand ? undefined : unlessEmpty(all), tabs },
    arvel: { rootCategoryIds: arvel },
    lunaro: { rootCategoryIds: lunaro },
  } satisfies Record<string, ShopCatalogFilterBodyDto>;
}
