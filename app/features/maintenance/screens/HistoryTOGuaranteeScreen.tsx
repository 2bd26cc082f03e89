/*
 * Lays out the warranty cards from data passed in the route params, without a request of its own.
 */
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';

import { CardSheet } from '../CardSheet';
import { GuaranteeDetailItem, GuaranteeTypeEnum } from '../warranty/GuaranteeDetailItem';

/** The basic and the extended warranty. The one that applies now comes first. */
export function HistoryTOGuaranteeScreen() {
  const { carService } = useLocale().translations;
  const warranty = useRouteParams('HistoryTOGuarantee');
  const { extendedGuaranteeStart, extendedGuaranteeEnd, isBaseActive, millage } = warranty;

  // Built once and placed at one of two spots below. While the basic warranty is active, the order
  // is basic, extended; afterwards it is extended, basic.
  const base = (
    <GuaranteeDetailItem
      guaranteeType={GuaranteeTypeEnum.Base}
      dateStart={warranty.baseGuaranteeStart}
      dateEnd={warranty.baseGuaranteeEnd}
      millage={millage}
    />
  );

  // The extended card needs both dates; without them only the basic card is shown. An unmet
  // condition is marked as an error only after the basic warranty has stopped being active.
  return (
    <CardSheet title={carService.arvelWarranty} testID="GUARANTEE">
      {isBaseActive && base}
      {!!extendedGuaranteeStart && !!extendedGuaranteeEnd && (
        <GuaranteeDetailItem
          guaranteeType={GuaranteeTypeEnum.Extended}
          dateStart={extendedGuaranteeStart}
          dateEnd={extendedGuaranteeEnd}
          millage={millage}
          hasReducedAdditionalSupport={warranty.hasReducedAdditionalSupport}
          isError={!isBaseActive && warranty.isExtendedGuaranteeConditionNotMet}
        />
      )}
      {!isBaseActive && base}
    </CardSheet>
  );
}
