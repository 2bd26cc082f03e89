import type { ShopPickupPointResponse } from '@/api/shop/deliveryRecords';
import { ContactLink } from '@/features/dealers/contacts/ContactLink';
import { useLocale } from '@/services/locale/useLocale';
import { prettifyPhone, toDigits } from '@/services/utils/phones';
import { type TextSize, Typography } from '@/ui/kit/basics/Typography';

import { callShopTargetTel } from '../../callShopTargetTel';
import { shopSharedStyles } from '../../shopSharedStyles';

/** Trims each number: `callShopTargetTel` looks at the first character to find the country code. */
const splitPhones = (tel: string) =>
  tel
    .split(/[,.]+/)
    .map((phone) => phone.trim())
    .filter((phone) => /\d/.test(phone));

export function PointFacts({ point, size }: { point: ShopPickupPointResponse; size: TextSize }) {
  const { contacts, formatString, shop } = useLocale().translations;
  const heading = (text: string) => (
    <Typography accessibilityRole="header" size={size} fontWeight={600} style={shopSharedStyles.semiTitle}>
      {text}
    </Typography>
  );

  return (
    <>
      {heading(contacts.contactPhone)}
      {splitPhones(point.tel ?? '').map((phone, index) => (
        <ContactLink
          key={index}
          text={prettifyPhone(toDigits(phone))}
          size={size}
          colorVariant="primary300"
          onPress={() => callShopTargetTel(phone)}
        />
      ))}
      {heading(contacts.workingTime)}
      <Typography size={size}>{point.schedule}</Typography>
      {!!point.transit && (
        <>
          {heading(formatString(shop.createOrder.delivaryPeriod, ''))}
          <Typography size={size}>{point.transit}</Typography>
        </>
      )}
    </>
  );
}
