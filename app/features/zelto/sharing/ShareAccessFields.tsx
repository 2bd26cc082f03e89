import { type Control, useController } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { ListRemoteItemsBodyChooseTypeEnum } from '@/api/telematics/enumerations';
import type { ZeltoShareableFeature } from '@/api/telematics/zeltoSharingRecords';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { ErrorMessage } from '@/ui/kit/forms/ErrorMessage';
import { FormField } from '@/ui/kit/forms/FormField';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Datepicker } from '@/ui/kit/pickers/Datepicker';
import { getFullName } from '@/ui/text/personNames';
import { IconEnum } from '@/ui/theme/icons';
import { useAppTheme } from '@/ui/theme/useAppTheme';

import type { ShareAccessForm } from './shareAccessForm';

interface FieldProps {
  control: Control<ShareAccessForm>;
}

export function UserField({ control, isSearching }: FieldProps & { isSearching: boolean }) {
  const { requiredUser } = useLocale().translations.telematics.shareAccess.edit;
  const { secondary200 } = useAppTheme();
  const { field, fieldState } = useController({ control, name: 'user', rules: { required: requiredUser } });
  const user = field.value;
  const fullName = getFullName(user);

  return (
    <>
      {user && (
        <View testID="SHARE_ACCESS.USER" style={[styles.user, { borderColor: secondary200 }]}>
          <View style={[sharedLayoutStyles.rowCenter, sharedLayoutStyles.gap8]}>
            <Typography size={20} fontWeight={600} style={sharedLayoutStyles.flex}>
              {user.username}
            </Typography>
            {isSearching ? (
              <ActivityIndicator size={24} colorVariant="primary400" />
            ) : (
              <Typography icon={IconEnum.Profile} size={24} colorVariant="primary400" />
            )}
          </View>
          {!!fullName && <Typography colorVariant="SecondaryText">{fullName}</Typography>}
          <Typography colorVariant="SecondaryText">{user.phone}</Typography>
        </View>
      )}
      <ErrorMessage message={fieldState.error?.message} size={12} />
    </>
  );
}

export function PeriodFields({ control }: FieldProps) {
  const { about, formatString, system, telematics } = useLocale().translations;
  const { start, stop } = telematics.shareAccess.edit;
  const { invalidStartDate, invalidEndDate } = system.validation;

  const renderDate = (name: 'startDate' | 'endDate', other: typeof name, label: string, message: string) => (
    <FormField
      control={control}
      name={name}
      rules={{
        required: about.thisFieldRequired,
        deps: other,
        validate: (_, form) =>
          form.startDate < form.endDate || formatString(message, form[other].toLocaleDateString()),
      }}
      label={label}
      testID={`SHARE_ACCESS.${name}`}
      style={sharedLayoutStyles.flexSameSize}
      renderControl={(field) => <Datepicker {...field} />}
    />
  );

  return (
    <View style={styles.period}>
      {renderDate('startDate', 'endDate', start, invalidStartDate)}
      {renderDate('endDate', 'startDate', stop, invalidEndDate)}
    </View>
  );
}

export function FeatureFields({ control, features }: FieldProps & { features: ZeltoShareableFeature[] }) {
  const { shareAccess } = useLocale().translations.telematics;
  // One form field for all features: React Hook Form treats numeric names as array indexes.
  const { field } = useController({ control, name: 'features' });

  return (
    <View>
      <Typography accessibilityRole="header" fontWeight={600} style={sharedLayoutStyles.mb16}>
        {shareAccess.features}
      </Typography>
      {features.map(({ id, name, chooseType }) => (
        <Checkbox
          key={id}
          label={name}
          value={field.value[id]}
          isDisabled={chooseType === ListRemoteItemsBodyChooseTypeEnum.On}
          onChange={(isOn) => field.onChange({ ...field.value, [id]: isOn })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  user: { gap: 4, paddingVertical: 12, paddingHorizontal: 16, borderWidth: 1, borderRadius: 16 },
  period: { flexDirection: 'row', alignItems: 'flex-start', gap: 32, marginTop: 12 },
});
