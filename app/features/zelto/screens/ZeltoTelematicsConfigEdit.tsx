import { type Control, useController, useForm } from 'react-hook-form';
import { ScrollView, View } from 'react-native';

import {
  CustomerConfigDtoQuickAccessEnum,
  CustomerConfigResponseAdditionalInfoEnum,
} from '@/api/telematics/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { ConfigEditor } from '../config/ConfigEditor';
import {
  defaultTelematicsConfig,
  getConfigDefaultValues,
  getConfigDtoFromRecord,
  type TelematicsConfig,
} from '../config/telematicsConfig';
import { useSaveConfig } from '../config/useSaveConfig';
import { MAX_QUICK_ACTIONS } from '../constants';
import { EditorFooter } from '../lists/EditorFooter';
import { useActiveCar } from '../vehicleState/useActiveCar';
import { getDoesVehicleSupportEngineControl } from '../vehicleState/vehicleAbilities';
import { useZeltoTelematicsSharedStyles } from '../zeltoTelematicsSharedStyles';

interface FieldProps {
  control: Control<ReturnType<typeof getConfigDefaultValues>>;
}

const { mt16, mt20 } = sharedLayoutStyles;

export function ZeltoTelematicsConfigEdit() {
  const { title } = useLocale().translations.telematics.settings.configureQuickActions;
  return (
    <ConfigEditor testID="ZELTO_CONFIG" title={title}>
      {(config) => <ConfigForm config={config} />}
    </ConfigEditor>
  );
}

function ConfigForm({ config }: { config: TelematicsConfig | null }) {
  const { common, formatString, telematics } = useLocale().translations;
  const { chooseFeatures, additionalFeatures } = telematics.settings.configureQuickActions;
  const { contentAboveFooter } = useZeltoTelematicsSharedStyles();
  const { vehicle, permissions } = useActiveCar();
  const { send, isSending } = useSaveConfig();

  const { control, handleSubmit } = useForm({ values: getConfigDefaultValues(config, vehicle, permissions) });
  const { autorunDuration } = config ?? defaultTelematicsConfig;
  const submit = handleSubmit(({ quickActions, additionalInfo }) =>
    send({ quickAccess: quickActions, additionalInfo, autorunDuration }),
  );

  return (
    <>
      <ScrollView contentContainerStyle={[contentAboveFooter, sharedLayoutStyles.pt8]}>
        <Typography accessibilityRole="header" fontWeight={600}>
          {formatString(chooseFeatures, MAX_QUICK_ACTIONS)}
        </Typography>
        <ZeltoTelematicsConfigQuickActions
          control={control}
          hasEngineControl={getDoesVehicleSupportEngineControl(vehicle, permissions)}
        />
        <Typography accessibilityRole="header" fontWeight={600} style={mt20}>
          {additionalFeatures}
        </Typography>
        <ZeltoTelematicsConfigAdditionalInfo control={control} />
      </ScrollView>
      <EditorFooter
        text={common.save}
        disabled={isSending}
        isLoading={isSending}
        onPress={() => void submit()}
      />
    </>
  );
}

function ZeltoTelematicsConfigQuickActions({
  control,
  hasEngineControl,
}: FieldProps & { hasEngineControl: boolean }) {
  const { formatString, system, telematics } = useLocale().translations;
  const labels = telematics.settings.configureQuickActions.quickActions;
  const { field, fieldState } = useController({
    control,
    name: 'quickActions',
    rules: {
      validate: (chosen) =>
        getConfigDtoFromRecord(chosen).length <= MAX_QUICK_ACTIONS ||
        formatString(system.validation.maxCount, MAX_QUICK_ACTIONS),
    },
  });
  const chosen = field.value;
  const isFull = getConfigDtoFromRecord(chosen).length >= MAX_QUICK_ACTIONS;

  return (
    <View>
      {Object.values(CustomerConfigDtoQuickAccessEnum).map((key) => (
        <Checkbox
          key={key}
          isGroup
          label={labels[key]}
          value={chosen[key]}
          isDisabled={
            (isFull && !chosen[key]) ||
            (key === CustomerConfigDtoQuickAccessEnum.EngineStart && !hasEngineControl)
          }
          containerStyle={mt16}
          onChange={(isOn) => field.onChange({ ...chosen, [key]: isOn })}
        />
      ))}
      <ErrorMessage message={fieldState.error?.message} size={12} style={sharedLayoutStyles.mt8} />
    </View>
  );
}

function ZeltoTelematicsConfigAdditionalInfo({ control }: FieldProps) {
  const labels = useLocale().translations.telematics.settings.configureQuickActions.additionalFeatureOptions;
  const { field } = useController({ control, name: 'additionalInfo' });

  return Object.values(CustomerConfigResponseAdditionalInfoEnum).map((key) => (
    <Checkbox
      key={key}
      isGroup
      label={labels[key]}
      value={field.value[key]}
      containerStyle={mt16}
      onChange={(isOn) => field.onChange({ ...field.value, [key]: isOn })}
    />
  ));
}
