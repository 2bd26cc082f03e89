import { StyleSheet, type ViewStyle } from 'react-native';

import { layoutWidth } from '@/services/constants/layout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { TelematicsButton } from './TelematicsButton';
import type { TelematicsButtonProps } from './telematicsButtonTypes';

/** How many cards stand in a row; with `Flex` they share whatever room it has. */
export enum SiblingsCountEnum {
  Flex,
  One,
  Two,
  Three,
  Four,
}

const GAP = 12;
const borderRadius = 20;
const oneOf = (count: number) => ({ width: (layoutWidth - GAP * (count - 1)) / count, borderRadius });

export const telematicsModalSharedLayout: Record<SiblingsCountEnum, ViewStyle> = {
  [SiblingsCountEnum.Flex]: { borderRadius },
  [SiblingsCountEnum.One]: oneOf(1),
  [SiblingsCountEnum.Two]: oneOf(2),
  [SiblingsCountEnum.Three]: oneOf(3),
  [SiblingsCountEnum.Four]: oneOf(4),
};

export interface TelematicsModalButtonProps extends TelematicsButtonProps {
  siblingButtonsCount?: SiblingsCountEnum;
}

/** A telematics button as a card in a row. */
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
      // The cards nearly touch: a larger zone would reach into the neighbour.
      hitSlop={0}
      {...buttonProps}
      layoutStyle={layoutStyle}
      style={[shadow, isFlex && sharedLayoutStyles.flex, styles.card, style]}
    />
  );
}

/** A card when it is told of its row, else the plain button. */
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
