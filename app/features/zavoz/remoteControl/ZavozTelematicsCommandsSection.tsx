import { StyleSheet, View, type ViewStyle } from 'react-native';

import { Empty } from '@/ui/kit/listStates/Empty';

import { useZavozTelematicsCommandButtons } from '../commands/buttons/commandRows';
import { ZavozTelematicsCommandButton } from '../commands/buttons/ZavozTelematicsCommandButton';

/** Three fill a row, and fewer share it. */
const cellLayout: ViewStyle = { flexGrow: 1, flexBasis: '26%', height: 90, borderRadius: 36 };

/** The grid of the quick commands. */
export function ZavozTelematicsCommandsSection({ unitId }: { unitId: string }) {
  const { data: rows, isLoading } = useZavozTelematicsCommandButtons(unitId);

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

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });
