/*
 * Shows the status of an order as a coloured tag with translated text. Text and colour are looked
 * up separately, so a status outside the colour groups still gets a colour.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { lookUpText } from '@/services/locale/lookUpText';
import { useLocale } from '@/services/locale/useLocale';
import { StatusTag } from '@/ui/kit/cards/StatusTag';
import { styleColors } from '@/ui/text/styleColors';
import type { ThemeColors } from '@/ui/theme/appTheme';
import { useUIKitTheme } from '@/ui/theme/useUIKitTheme';

import { ShopOrderStatusEnum } from '../shopEnums';

const { Accepted, OrderCollected, InDelivery, Completed, AtPickupPoint, SentRequest } = ShopOrderStatusEnum;
/**
 * Typed as plain strings because `includes` on an array of enum members would not accept an
 * arbitrary string.
 */
const greenStates: readonly string[] = [Accepted, OrderCollected, InDelivery, Completed, AtPickupPoint];

/**
 * Blue is the fallback for each status that is neither orange nor green, including one that the
 * enum lacks.
 */
function getStateColor(state: string) {
  if (state === SentRequest) return 'orange';
  return greenStates.includes(state) ? 'green' : 'blue';
}

/**
 * The keys must match the names that `getStateColor` returns, since its result is used to index
 * this object.
 */
const getColors = ({ green200, primary500 }: ThemeColors) => ({
  green: green200,
  orange: styleColors.warning,
  blue: primary500,
});

interface OrderStateTagProps {
  state: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export function OrderStateTag({ state, containerStyle }: OrderStateTagProps) {
  const { states } = useLocale().translations.shop.myOrders;
  const color = useUIKitTheme('OrderStateTag', getColors)[getStateColor(state)];
  return <StatusTag text={lookUpText(states, state)} color={color} containerStyle={containerStyle} />;
}
