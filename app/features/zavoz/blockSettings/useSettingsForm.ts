import { hashKey } from '@tanstack/react-query';
import { useMemo, useState } from 'react';

import {
  getTelematicsSettingsFormFromDto,
  type SettingField,
  type SettingKind,
  type SettingPath,
  type SettingValues,
} from './settingsForm';
import type { UnitSettings } from '../queries';

export type SettingsForm = ReturnType<typeof useSettingsForm>;

/**
 * Changed settings from the server discard the user's edits. A refetch with equal settings does not: structural
 * sharing in React Query then keeps the same object.
 */
export function useSettingsForm(settings: UnitSettings | undefined) {
  const baseline = useMemo(() => getTelematicsSettingsFormFromDto(settings), [settings]);
  const [edited, setEdited] = useState({ baseline, values: baseline });
  if (edited.baseline !== baseline) setEdited({ baseline, values: baseline });
  const { values } = edited;

  /** `isSupported` is false for a value that the unit has not sent. */
  function bind<Kind extends SettingKind>(...[code, kind, name]: SettingPath<Kind>) {
    const field = values[code]?.[kind]?.[name] as SettingField<Kind> | undefined;
    const change = (value: SettingValues[Kind]) =>
      setEdited((last) => {
        const kinds = last.values[code];
        const fields = { ...kinds?.[kind], [name]: { ...field, value } };
        return { ...last, values: { ...last.values, [code]: { ...kinds, [kind]: fields } } };
      });
    return { field, isSupported: !!field?.supportedInConfiguration, change };
  }

  return {
    values,
    isDirty: hashKey([values]) !== hashKey([baseline]),
    bind,
    getSwitchNames: (code: SettingPath<'booleans'>[0]) => Object.keys(values[code]?.booleans ?? {}),
  };
}
