/*
 * Provides the three lines and the text button that the order cards have in common. The status
 * shares its line with an optional action, the number with the amount, and the date with the
 * children. The lines come as a fragment without a wrapper, so the surrounding card has to supply
 * the surface and the space between them. The button knows nothing about requests: its callers
 * pass in whether it is running or disabled.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { formattedPrice } from '@/services/utils/numberFormats';
import { orDash } from '@/services/utils/texts';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import {
  StyledTouchableOpacity,
  type StyledTouchableOpacityProps,
} from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { DatedLine } from './DatedLine';
import { OrderStateTag } from './OrderStateTag';

interface OrderCardLinesProps {
  /**
   * A plain string rather than the enum, so a status that the app does not know can still be
   * passed on to the tag.
   */
  status: string;
  number: string;
  amount: number;
  /**
   * Parsed by `DatedLine`, so an unreadable value gives a dash instead of an error.
   */
  createdAt: string;
  /** Shown next to the status. */
  action?: ReactNode;
}

/** Shared by all order cards. The children are shown next to the date. */
export function OrderCardLines({
  status,
  number,
  amount,
  createdAt,
  action,
  children,
}: PropsWithChildren<OrderCardLinesProps>) {
  const { shop } = useLocale().translations;
  // An empty number is turned into undefined so that `orDash` receives it as a missing value. The
  // action and the children may be false, which React renders as nothing. The date is written in
  // the format of the device and without the time.
  return (
    <>
      <View style={styles.line}>
        <OrderStateTag state={status} containerStyle={sharedLayoutStyles.flexShrink} />
        {action}
      </View>
      <View style={styles.line}>
        <Typography
          size={20}
          style={sharedLayoutStyles.flexShrink}
        >{`№${orDash(number || undefined)}`}</Typography>
        <Typography size={20}>{formattedPrice(amount)}</Typography>
      </View>
      <View style={[styles.line, styles.lastLine]}>
        <DatedLine
          label={shop.myOrders.orderDate}
          moment={createdAt}
          toText={(date) => date.toLocaleDateString()}
        />
        {children}
      </View>
    </>
  );
}

/**
 * Only these two button props are open to callers; the label and the tap area are set by the
 * component.
 */
interface CardActionProps extends Pick<StyledTouchableOpacityProps, 'disabled' | 'onPress'> {
  text: string;
  color?: 'primary400' | 'primary500';
  isRunning?: boolean;
}

/**
 * The spinner replaces the text, so the accessibility label keeps the name of the button available
 * while it runs. `isRunning` changes only the look and the busy state. To block presses, the
 * caller must pass `disabled` as well.
 */
export function CardAction({ text, color = 'primary400', isRunning = false, ...button }: CardActionProps) {
  return (
    <StyledTouchableOpacity accessibilityLabel={text} aria-busy={isRunning} hitSlop={UXTapZone} {...button}>
      {isRunning ? (
        <ActivityIndicator size={24} colorVariant={color} />
      ) : (
        <Typography size={14} colorVariant={color}>
          {text}
        </Typography>
      )}
    </StyledTouchableOpacity>
  );
}

/**
 * `lastLine` has to follow `line` in the style array to override its alignment. It puts the button
 * level with the date instead of halfway between the date and its label.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  lastLine: { alignItems: 'flex-end' },
});
