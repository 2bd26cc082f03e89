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
 * The owner's edits over the unit's settings. Other settings drop the edits; a read that brings the same ones
 * does not, as the query cache then keeps their identity.
 */
export function useSettingsForm(settings: UnitSettings | undefined) {
  const baseline = useMemo(() => getTelematicsSettingsFormFromDto(settings), [settings]);
  const [edited, setEdited] = useState({ baseline, values: baseline });
  if (edited.baseline !== baseline) setEdited({ baseline, values: baseline });
  const { values } = edited;

  /** A value that the unit has not sent counts as not supported. */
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
