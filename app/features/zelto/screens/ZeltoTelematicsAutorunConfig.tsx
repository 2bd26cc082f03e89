import { useState } from 'react';
import { View } from 'react-native';

import { useLocale } from '@/services/locale/useLocale';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { ValuePicker } from '@/ui/kit/pickers/ValuePicker';
import { pluralize } from '@/ui/text/pluralize';

import { fitAutorunDuration, getAutorunDurations } from '../config/autorunDurations';
import { ConfigEditor } from '../config/ConfigEditor';
import {
  defaultTelematicsConfig,
  getAutorunConfigDefaultValues,
  type TelematicsConfig,
} from '../config/telematicsConfig';
import { useSaveConfig } from '../config/useSaveConfig';
import { useZeltoTelematicsInfo } from '../connection/useZeltoTelematicsInfo';
import { EditorFooter } from '../lists/EditorFooter';
import { useZeltoTelematicsVehiclesQuery } from '../queries';
import { useZeltoTelematicsSharedStyles } from '../zeltoTelematicsSharedStyles';

/** Sets the duration of a remote engine start. */
export function ZeltoTelematicsAutorunConfig() {
  const { settings } = useLocale().translations.telematics;
  const { activeVIN: vin } = useZeltoTelematicsInfo();
  const vehicles = useZeltoTelematicsVehiclesQuery({ enabled: !!vin });
  const vehicle = vin ? vehicles.data?.[vin] : undefined;

  return (
    <ConfigEditor testID="ZELTO_AUTORUN" title={settings.engineRunDuration} needs={[vehicles]}>
      {(config) =>
        vehicle && (
          <AutorunForm config={config ?? defaultTelematicsConfig} maxMinutes={vehicle.maxEngineDuration} />
        )
      }
    </ConfigEditor>
  );
}

function AutorunForm({ config, maxMinutes }: { config: TelematicsConfig; maxMinutes?: number }) {
  const { common, telematics } = useLocale().translations;
  const { contentAboveFooter } = useZeltoTelematicsSharedStyles();
  const { send, isSending } = useSaveConfig();
  const [picked, setPicked] = useState<number>();
  const durations = getAutorunDurations(maxMinutes);
  const duration = fitAutorunDuration(picked ?? getAutorunConfigDefaultValues(config).duration, durations);

  return (
    <>
      <View style={[sharedLayoutStyles.flex, sharedLayoutStyles.pt16, contentAboveFooter]}>
        <ValuePicker
          testID="ZELTO_AUTORUN.PICKER"
          accessibilityLabel={telematics.settings.engineRunDuration}
          values={durations}
          value={duration}
          getCaption={(minutes) => pluralize(minutes, common.minutesForms)}
          isDisabled={isSending}
          onChange={setPicked}
        />
      </View>
      <EditorFooter
        text={common.save}
        disabled={isSending}
        isLoading={isSending}
        onPress={() => void send({ ...config, autorunDuration: duration })}
      />
    </>
  );
}
