import { useController } from 'react-hook-form';
import { View } from 'react-native';

import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Datepicker } from '@/ui/kit/pickers/Datepicker';
import { Timepicker } from '@/ui/kit/pickers/Timepicker';

import { replacePastTime } from './visitMoments';

/** Two inputs for one form field: both change "date". */
export function VisitMoment({ testID }: { testID: string }) {
  const { carService } = useLocale().translations;
  const {
    field,
    fieldState: { error },
  } = useController<{ date: Date }>({ name: 'date', rules: requiredValidationRule });
  const shared = { value: field.value, onChange: (moment: Date) => field.onChange(replacePastTime(moment)) };

  return (
    <View style={[sharedLayoutStyles.row, sharedLayoutStyles.gap32]}>
      <View style={sharedLayoutStyles.flex}>
        <InputBase
          {...shared}
          label={carService.visitDate}
          error={error && carService.chooseVisitDate}
          renderControl={(control) => <Datepicker {...control} minimumDate={new Date()} testID={testID} />}
        />
      </View>
      <View style={sharedLayoutStyles.flex}>
        <InputBase
          {...shared}
          label={carService.visitTime}
          error={error && carService.chooseVisitTime}
          renderControl={(control) => <Timepicker {...control} minimumDate={new Date()} />}
        />
      </View>
    </View>
  );
}
