import { StyleSheet, type ViewStyle } from 'react-native';

import { layoutWidth } from '@/services/constants/layout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { TelematicsButton } from './TelematicsButton';
import type { TelematicsButtonProps } from './telematicsButtonTypes';

/** The number of cards in a row. With `Flex` they share the available width. */
export enum SiblingsCountEnum {
  Flex,
  One,
  Two,
  Three,
  Four,
}

const GAP = 12;
const borderRadius = 20;
const getCardLayout = (count: number) => ({ width: (layoutWidth - GAP * (count - 1)) / count, borderRadius });

export const telematicsModalSharedLayout: Record<SiblingsCountEnum, ViewStyle> = {
  [SiblingsCountEnum.Flex]: { borderRadius },
  [SiblingsCountEnum.One]: getCardLayout(1),
  [SiblingsCountEnum.Two]: getCardLayout(2),
  [SiblingsCountEnum.Three]: getCardLayout(3),
  [SiblingsCountEnum.Four]: getCardLayout(4),
};

export interface TelematicsModalButtonProps extends TelematicsButtonProps {
  siblingButtonsCount?: SiblingsCountEnum;
}

export function TelematicsModalButton({
  siblingButtonsCount = SiblingsCountEnum.Two,
  layoutStyle = telematicsModalSharedLayout[siblingButtonsCount],
  style,
  ...buttonProps
}: TelematicsModalButtonProps) {
  const { shadow } = useThemedStyles();
  const isFlex = siblingButtonsCount === SiblingsCountEnum.Flex;
  return (
    <TelematicsButton
      // No hit slop: it would overlap the neighbouring card.
      hitSlop={0}
      {...buttonProps}
      layoutStyle={layoutStyle}
      style={[shadow, isFlex && sharedLayoutStyles.flex, styles.card, style]}
    />
  );
}

/** Renders a card if `siblingButtonsCount` is given, else the plain button. */
export const TelematicsButtonOrCard = ({
  siblingButtonsCount,
  ...buttonProps
}: TelematicsModalButtonProps) =>
  siblingButtonsCount === undefined ? (
    <TelematicsButton {...buttonProps} />
  ) : (
    <TelematicsModalButton siblingButtonsCount={siblingButtonsCount} {...buttonProps} />
  );

const styles = StyleSheet.create({
  card: { justifyContent: 'flex-start', paddingVertical: 16, paddingHorizontal: 4 },
});
