import { useForm } from 'react-hook-form';
import { useDebouncedCallback } from 'use-debounce';

import { useBonusesAmountQuery } from '@/features/profile/bonuses/queries';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useAuth } from '@/services/auth/useAuth';
import { useLocale } from '@/services/locale/useLocale';
import { formatNumber } from '@/services/utils/numberFormats';
import { FormField } from '@/ui/kit/forms/FormField';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { SettingSheet } from '../checkout/SettingSheet';
import { useShopOrderInfo } from '../draft/useShopOrderInfo';

const DEBOUNCE_MS = 300;

export function ShopOrderBonusesConfig() {
  const { common, formatString, shop, system } = useLocale().translations;
  const texts = shop.createOrder;
  const { close } = useSafeNavigation();
  const { info, setInfo } = useShopOrderInfo();
  const balanceQuery = useBonusesAmountQuery({ enabled: !!useAuth().isAuth });
  const balance = balanceQuery.data;
  const { control, formState, handleSubmit, setValue } = useForm({
    defaultValues: { bonuses: String(info.bonuses) },
    mode: 'onTouched',
  });

  const clamp = useDebouncedCallback((text: string) => {
    if (!text || balance === undefined) return;
    const allowed = Math.min(Math.max(Number(text), 0), balance);
    if (!Number.isNaN(allowed) && allowed !== Number(text))
      setValue('bonuses', String(allowed), { shouldValidate: true });
  }, DEBOUNCE_MS);

  const save = handleSubmit(({ bonuses }) => {
    setInfo((current) => ({ ...current, bonuses: Math.floor(Number(bonuses)) }));
    close();
  });

  const maxBonuses = balance ?? 0;
  const tooMany = formatString(system.validation.max, formatString(texts.bonuses, formatNumber(maxBonuses)));

  return (
    <SettingSheet
      title={texts.useBonuses}
      testID="ORDER_BONUSES"
      button={{ text: common.save, disabled: !formState.isValid, onPress: () => void save() }}
    >
      {/* `key`: the form computes `isValid` when a field mounts, so mount it again once the balance is loaded. */}
      <FormField
        key={maxBonuses}
        control={control}
        name="bonuses"
        label={common.use}
        keyboardType="number-pad"
        rules={{ max: { value: maxBonuses, message: tooMany }, pattern: /^\d*$/ }}
        onChange={clamp}
      />
      <QueryView isCompact query={balanceQuery} loading={listStateLoader} />
    </SettingSheet>
  );
}
