import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import type { ShopCartCheckResponseTypeEnum } from '@/api/shop/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { decodeHtml } from '@/ui/text/decodeHtml';
import { IconEnum } from '@/ui/theme/icons';

import { useCart } from './useCart';
import type { ShopCartCheckRecord } from '../queries/cartQueries';

interface Change {
  id: string;
  name: string;
  ref: number;
  new: number;
}

/** Shows changed prices and bonus percentages once per cart check, and only while the screen is focused. */
export function useChangeNotice(check: ShopCartCheckRecord | undefined, onClosed: () => void): void {
  const { showActionModal } = useActionCallback();
  const { items } = useCart();
  const canShow = useIsFocused() && Object.keys(items).length > 0;
  const shownCheck = useRef<ShopCartCheckRecord>(undefined);

  const showChanges = useEffectEvent((findings: ShopCartCheckRecord) => {
    const getChanges = (type: ShopCartCheckResponseTypeEnum) =>
      Object.entries(findings).flatMap(([id, { [type]: finding }]) =>
        finding?.value ? { id, name: decodeHtml(items[id]?.product.name ?? ''), ...finding.value } : [],
      );
    const [prices, bonuses] = [getChanges('price_was_changed'), getChanges('bonuses_was_changed')];
    if (!prices.length && !bonuses.length) return;
    void showActionModal({
      render: ({ handleClose }) => <ChangeNotice prices={prices} bonuses={bonuses} onClose={handleClose} />,
    }).then(onClosed);
  });

  useEffect(() => {
    if (!canShow || !check || check === shownCheck.current) return;
    shownCheck.current = check;
    showChanges(check);
  }, [canShow, check]);
}

function ChangeNotice({
  prices,
  bonuses,
  onClose,
}: {
  prices: Change[];
  bonuses: Change[];
  onClose: () => void;
}) {
  const { common, shop } = useLocale().translations;
  return (
    <View style={sharedLayoutStyles.gap16} testID="CART_CHANGES">
      <Changes title={shop.cart.priceChanged} changes={prices} format={formattedPrice} />
      <Changes title={shop.cart.bonusesPercentChanged} changes={bonuses} format={(share) => `${share}%`} />
      <TypographicButton onClick={onClose}>{common.close}</TypographicButton>
    </View>
  );
}

function Changes({
  title,
  changes,
  format,
}: {
  title: string;
  changes: Change[];
  format: (value: number) => string;
}) {
  if (!changes.length) return null;
  return (
    <View style={sharedLayoutStyles.gap12}>
      <Typography size={20} fontWeight={600} accessibilityRole="header">
        {title}
      </Typography>
      {changes.map((change) => (
        <View key={change.id} style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
          <Typography size={14} style={sharedLayoutStyles.flex}>
            {change.name}
          </Typography>
          <Typography colorVariant="SecondaryText">{format(change.ref)}</Typography>
          <Typography icon={IconEnum.ArrowRight} size={16} />
          <Typography fontWeight={600}>{format(change.new)}</Typography>
        </View>
      ))}
    </View>
  );
}
