import { StyleSheet, View } from 'react-native';

import { type IndicatorRow, useZavozTelematicsIndicators } from './useZavozTelematicsIndicators';
import { ZavozTelematicsIndicatorCard } from './ZavozTelematicsIndicatorCard';
import { useZavozTelematicsValue } from '../live/useZavozTelematicsState';

/** For each column, the index of its tall card. */
const bigCards = [0, 1, 0];

export function ZavozTelematicsIndicatorSection({ unitId }: { unitId: string }) {
  const rows = useZavozTelematicsIndicators();

  return (
    <View testID="ZAVOZ_INDICATORS" style={styles.grid}>
      {bigCards.map((bigCard, column) => (
        <View key={column} style={styles.column}>
          {rows
            .filter((_, index) => index % bigCards.length === column)
            .map((row, place) => (
              <ZavozTelematicsIndicator
                key={row.stateKey}
                {...row}
                unitId={unitId}
                isBig={place === bigCard}
              />
            ))}
        </View>
      ))}
    </View>
  );
}

type IndicatorProps = IndicatorRow & { unitId: string; isBig: boolean };

/** Subscribes to its own value, so that a status message re-renders only the cards that change. */
function ZavozTelematicsIndicator({
  unitId,
  stateKey,
  icon,
  getTitleFromState,
  getLook,
  activeStateValue,
  isBig,
}: IndicatorProps) {
  const value = useZavozTelematicsValue(unitId, stateKey);
  const look = getLook?.(value);

  return (
    <ZavozTelematicsIndicatorCard
      mode="firstIcon"
      icon={icon}
      iconColorVariant={value ? undefined : 'SecondaryText'}
      textValue={getTitleFromState(value)}
      textValueSize={14}
      isActive={activeStateValue !== undefined && value === activeStateValue}
      {...look}
      style={[isBig ? styles.big : styles.small, look?.style]}
    />
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: 8 },
  column: { flex: 1, gap: 8 },
  small: { minHeight: 90 },
  big: { minHeight: 130 },
});
