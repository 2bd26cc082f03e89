import { Controller, useFormContext, useWatch } from 'react-hook-form';
import { ScrollView, StyleSheet } from 'react-native';

import { EFbodyListAlarmTypeEnum, EFbodyListFenceTypeEnum } from '@/api/telematics/enumerations';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { localizedStrings } from '@/services/locale/localizedStrings';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { FormField } from '@/ui/kit/forms/FormField';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { hasNumber, NumberInput, type NumberInputValue } from '@/ui/kit/forms/NumberInput';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import { MAX_RADIUS, MIN_RADIUS, type ZoneFormValues } from './zoneForm';
import { useZeltoTelematicsSharedStyles } from '../zeltoTelematicsSharedStyles';

const { Round, Square } = EFbodyListFenceTypeEnum;
const { DriveIn, DriveOut } = EFbodyListAlarmTypeEnum;

function getRadiusError(radius: NumberInputValue): string | undefined {
  const { about, formatString, telematics } = localizedStrings;
  const { minRadius, maxRadius } = telematics.zoneControl.edit;
  if (radius === '') return about.thisFieldRequired;
  if (radius < MIN_RADIUS) return formatString(minRadius, MIN_RADIUS);
  return radius > MAX_RADIUS ? formatString(maxRadius, MAX_RADIUS) : undefined;
}

/** Not `isValid` of the form: it would still validate the radius after its field is hidden. */
export const isZoneFormFilled = ({ name, zoneType, notificationType, radius }: ZoneFormValues): boolean =>
  name !== '' &&
  zoneType !== null &&
  notificationType !== null &&
  (zoneType !== Round || !getRadiusError(radius));

export function ZeltoTelematicsZoneForm() {
  const { formatString, myGarage, notifications, telematics } = useLocale().translations;
  const texts = telematics.zoneControl;
  const { contentAboveFooter } = useZeltoTelematicsSharedStyles();
  const { SecondaryText } = useAppTheme();
  const { control } = useFormContext<ZoneFormValues>();
  const zoneType = useWatch({ control, name: 'zoneType' });

  const shapes = [
    { value: Square, label: texts.rect },
    { value: Round, label: texts.circle },
  ];
  const alarms = [
    { value: DriveIn, label: texts.driveIn },
    { value: DriveOut, label: texts.driveOut },
  ];

  return (
    <ScrollView contentContainerStyle={contentAboveFooter} keyboardShouldPersistTaps="handled">
      <FormField
        control={control}
        name="name"
        rules={requiredValidationRule}
        label={myGarage.name}
        autoCapitalize="sentences"
      />
      <FormField
        control={control}
        name="zoneType"
        rules={requiredValidationRule}
        label={texts.edit.zoneType}
        getHasValue={hasNumber}
        renderControl={(field) => (
          <Dropdown {...field} returnValue options={shapes} labelField="label" valueField="value" />
        )}
      />
      {zoneType === Round && (
        <FormField
          control={control}
          name="radius"
          rules={{ validate: (radius, values) => values.zoneType !== Round || getRadiusError(radius) }}
          label={texts.edit.radius}
          description={formatString(texts.edit.allowedRadius, MIN_RADIUS, MAX_RADIUS)}
          getHasValue={hasNumber}
          renderControl={(field) => <NumberInput {...field} />}
          component={(field) => (
            <InputBase {...field} errorStyle={!field.error && { color: SecondaryText }} />
          )}
        />
      )}
      <Typography accessibilityRole="header" fontWeight={600} style={styles.heading}>
        {notifications.title}
      </Typography>
      <Controller
        control={control}
        name="notificationType"
        rules={requiredValidationRule}
        render={({ field, fieldState }) => (
          <RadioGroup
            error={fieldState.error?.message}
            options={alarms}
            value={field.value}
            onChange={field.onChange}
          />
        )}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: 20, marginBottom: 4 } });
