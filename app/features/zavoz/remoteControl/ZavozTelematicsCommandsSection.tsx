/*
 * Shows the command buttons of a unit as a wrapping grid, with one button for each row of data
 * from the hook.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Empty } from '@/ui/kit/listStates/Empty';

import { useZavozTelematicsCommandButtons } from '../commands/buttons/commandRows';
import { ZavozTelematicsCommandButton } from '../commands/buttons/ZavozTelematicsCommandButton';

/** Three buttons per row. Fewer buttons grow to fill the row. */
const cellLayout: ViewStyle = { flexGrow: 1, flexBasis: '26%', height: 90, borderRadius: 36 };

export function ZavozTelematicsCommandsSection({ unitId }: { unitId: string }) {
  const { data: rows, isLoading } = useZavozTelematicsCommandButtons(unitId);

  // The spinner appears only while there is nothing to show, so buttons already on screen stay
  // during loading.
  if (!rows.length) return isLoading ? <Empty isLoading /> : null;
  return (
    <View style={styles.grid}>
      {rows.map((row) => (
        <ZavozTelematicsCommandButton
          key={row.activateCommandKey}
          {...row}
          showLabel
          layoutStyle={cellLayout}
        />
      ))}
    </View>
  );
}

/**
 * Three cells take 3 * 26 = 78% plus two gaps of 8. A fourth would need 104%, so it wraps.
 */
const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
