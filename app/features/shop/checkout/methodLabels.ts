import { lookUpText } from '@/services/locale/lookUpText';
import { useLocale } from '@/services/locale/useLocale';

type Method = { id?: string | number; name?: string } | null | undefined;

/** Translated names for known method ids; otherwise the name from the service. */
export function useMethodLabels() {
  const { deliveries, paymentMethods } = useLocale().translations.shop.createOrder;
  const labelBy = (table: Record<string, string>) => (method: Method) =>
    lookUpText(table, String(method?.id)) ?? method?.name ?? '';
  return { getDeliveryLabel: labelBy(deliveries), getPaymentLabel: labelBy(paymentMethods) };
}
