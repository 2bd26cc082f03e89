import type { Control, FieldPath, FieldValues } from 'react-hook-form';

import { useServiceCategoriesQuery } from '@/features/cars/dealerSystem/serviceVisitQueries';
import { useLocale } from '@/services/locale/useLocale';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { FormField } from '@/ui/kit/forms/FormField';
import { QueryView } from '@/ui/kit/requests/QueryView';

interface CategoryInputProps<Values extends FieldValues> {
  control: Control<Values>;
  name?: FieldPath<Values>;
  testID?: string;
}

/** The reason for the visit. The field's value is the category id. */
export function ChooseServiceCategoryInput<Values extends FieldValues>({
  control,
  name = 'service_category' as FieldPath<Values>,
  testID,
}: CategoryInputProps<Values>) {
  const { carService } = useLocale().translations;
  const categories = useServiceCategoriesQuery();

  return (
    <>
      <FormField
        showsError={false}
        control={control}
        name={name}
        rules={{ required: carService.chooseTypeOfOepair }}
        label={carService.typeOfRepair}
        renderControl={(frame) => (
          <Dropdown
            {...frame}
            returnValue
            options={categories.data}
            valueField="CategoryId"
            labelField="Descr"
            testID={testID && `${testID}.DROPDOWN`}
          />
        )}
      />
      <QueryView isCompact query={categories} loading={null} />
    </>
  );
}
