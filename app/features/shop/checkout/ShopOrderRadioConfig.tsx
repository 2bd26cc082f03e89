import { type PropsWithChildren, useState } from 'react';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Empty } from '@/ui/kit/listStates/Empty';
import { IconEnum } from '@/ui/theme/icons';

import { SettingSheet } from './SettingSheet';
import type { ShopOrderInfo } from '../draft/shopOrderInfo';
import { useShopOrderInfo } from '../draft/useShopOrderInfo';

type ChoiceKey = 'payment' | 'delivery' | 'target';
type Option<Key extends ChoiceKey> = NonNullable<ShopOrderInfo[Key]>;

interface ShopOrderRadioConfigProps<Key extends ChoiceKey> extends PropsWithChildren {
  data?: readonly Option<Key>[];
  /** If this has a single option, it is chosen automatically. Default: `data`. */
  loadableData?: readonly Option<Key>[];
  disabledFunc?: (option: Option<Key>) => boolean;
  getOptionLabel: (option: Option<Key>) => string;
  title: string;
  orderInfoKey: Key;
  isLoading?: boolean;
}

const TEST_ID = 'ORDER_CHOICE';

/** Radio buttons for one field of the order draft. The children are shown below the list. */
export function ShopOrderRadioConfig<Key extends ChoiceKey>({
  data,
  loadableData = data,
  disabledFunc,
  getOptionLabel,
  title,
  orderInfoKey,
  isLoading,
  children,
}: ShopOrderRadioConfigProps<Key>) {
  const { common, shop } = useLocale().translations;
  const { returnTo } = useSafeNavigation();
  const { info, setInfo } = useShopOrderInfo();
  const [picked, pick] = useState<Option<Key>>();
  const soleOption = loadableData?.length === 1 ? loadableData[0] : undefined;
  const chosen = picked ?? info[orderInfoKey] ?? soleOption;

  if (isLoading || !data) {
    return (
      <SettingSheet title={shop.createOrder.paymentMethod} testID={TEST_ID}>
        <Empty
          isLoading={isLoading}
          icon={IconEnum.Sadface}
          text={common.nothingFound}
          containerStyle={sharedLayoutStyles.flexGrow}
        />
      </SettingSheet>
    );
  }

  const select = () => {
    setInfo((current) => ({ ...current, [orderInfoKey]: chosen }));
    returnTo('ShopCreateOrder');
  };

  return (
    <SettingSheet
      title={title}
      testID={TEST_ID}
      button={{ text: common.select, disabled: !chosen, onPress: select }}
    >
      <RadioGroup<Option<Key>, Option<Key>>
        options={data}
        valueField={null}
        getOptionLabel={getOptionLabel}
        // Compare ids, not objects: the draft contains a copy of the option.
        getIsActive={(option) =>
          option.id === undefined ? option === chosen : String(option.id) === String(chosen?.id)
        }
        disabledFunc={disabledFunc}
        containerStyle={sharedLayoutStyles.mb16}
        onChange={pick}
      />
      {children}
    </SettingSheet>
  );
}
