/*
 * Lets the user pick a car model and hands its id to the manual search screen. The models come
 * from a query, and presetModel derives a preselection from them, the user's cars and an optional
 * id from the route. State holds only what the user did in the dropdown; the effective id is
 * worked out from both on every render, so a preset that arrives late still takes effect.
 */
import { useState } from 'react';

import { useBackendModelsQuery } from '@/features/cars/modelQueries';
import { useCarsController } from '@/features/cars/useCarsController';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLocale } from '@/services/locale/useLocale';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { listStateLoader } from '@/ui/kit/listStates/ListStateEmpty';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { presetModel } from '../manuals/presetModel';

/** The user chooses a model. The model of the user's car is preselected. */
export function ManualModelPickerScreen() {
  const { about, common, manual } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const navigation = useAppNavigation();
  // The route can be opened without parameters, as the service menu does, so the whole object may
  // be undefined.
  const requestedId = useRouteParams('ManualModelPicker')?.modelId;
  const modelsQuery = useBackendModelsQuery();
  const { cars, areCarsLoading } = useCarsController({ includeTelematicsCars: false }).general;

  // Undefined: not changed by the user, so the preselected model is used. Null: cleared by the user.
  const [chosenId, setChosenId] = useState<string | null>();
  // Held back until the cars have loaded, otherwise the dropdown could first show a preset
  // computed without them and then jump to another model.
  const presetId = areCarsLoading ? undefined : presetModel(modelsQuery.data ?? [], cars, requestedId);
  // Compared with undefined instead of using `??`, because null is a deliberate clearing and must
  // not bring the preset back. With preset "5", undefined gives "5", "8" gives "8" and null gives
  // null.
  const modelId = chosenId === undefined ? presetId : chosenId;

  // The error appears only after the user clears the field, not when no preset was found. The
  // button is outside the QueryView, so it does not depend on the models being rendered. Its
  // handler repeats the check of modelId, which also narrows the type to a string for the route
  // parameter.
  return (
    <FullScreenBackLayout
      useScrollView
      useEffectsTheme={false}
      title={manual.title}
      contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap16]}
    >
      <Typography>{manual.chooseModel}</Typography>
      <QueryView query={modelsQuery} loading={listStateLoader}>
        {(models) => (
          <>
            <InputBase<string | null>
              label={manual.model}
              value={modelId}
              error={chosenId === null ? about.thisFieldRequired : undefined}
              renderControl={(field) => (
                <Dropdown {...field} returnValue options={models} valueField="id" labelField="name" />
              )}
              onChange={setChosenId}
            />
            <Spacer />
          </>
        )}
      </QueryView>
      <TypographicButton
        isDisabled={!modelId}
        onClick={() => modelId && navigation.navigate('ManualSearchSection', { modelId })}
      >
        {common.continue}
      </TypographicButton>
    </FullScreenBackLayout>
  );
}
