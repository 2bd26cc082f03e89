/*
 * Renders switches that each stand for a group of form fields: all heating, all cooling, or air
 * purification. They share one component and differ in a permission, a mode and two functions, one
 * deriving the position from the form and one giving the fields to change. A press writes those
 * fields to the form and then reports the mode through `applyChanges`. No position is stored here,
 * so a switch also moves when other controls edit the same fields.
 */
import { useFormContext, useWatch } from 'react-hook-form';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { SwitcherWithIcon } from '@/ui/kit/choices/SwitcherWithIcon';
import { IconEnum, type IconGlyph } from '@/ui/theme/icons';

import { isGranted, type ZeltoPermissions } from '../../permissions/getIsZAVCommandPermitted';
import { ZeltoPermissionsEnum } from '../../permissions/ZeltoPermissionsEnum';
import { useZeltoTelematicsPermissionsQuery } from '../../queries';
import {
  type ClimateControlProps,
  type ClimateForm,
  ZeltoTelematicsApplyClimateMode as Mode,
} from '../form/ClimateForm';
import { getAreAllCoolingSystemsEnabled, getAreAllHeatingSystemsEnabled } from '../form/climateRules';
import { getCoolingChanges, getHeatingChanges } from '../form/onePressChanges';

interface SwitcherProps extends ClimateControlProps {
  /** Set in the form when the switch is turned on. */
  temperature?: number;
}

/**
 * Whatever distinguishes one switcher from another; the exported components fill it in, and their
 * callers pass the rest.
 */
interface SwitcherKind {
  permission: ZeltoPermissionsEnum;
  icon: IconGlyph;
  textKey: 'allHeatingSystems' | 'allCoolingSystems' | 'airPurification';
  mode: Mode;
  /**
   * Has to be computed from the form values alone, as the switch keeps no state of its own.
   */
  getIsOn: (values: ClimateForm, permissions?: ZeltoPermissions) => boolean;
  /**
   * Returns only the fields to change; a field that is left out keeps its value in the form.
   */
  getChanges: (isOn: boolean, permissions?: ZeltoPermissions) => Partial<ClimateForm>;
}

/** Switches a group of form fields. Hidden without its permission. */
function Switcher({
  permission,
  icon,
  textKey,
  mode,
  getIsOn,
  getChanges,
  temperature,
  isApplying,
  applyChanges,
}: SwitcherKind & SwitcherProps) {
  const { climate } = useLocale().translations.telematics;
  const { data: permissions } = useZeltoTelematicsPermissionsQuery();
  const { control, setValue } = useFormContext<ClimateForm>();
  // Watching without a field name subscribes to the whole form, which `getIsOn` needs because it
  // may read several fields.
  const isOn = getIsOn(useWatch({ control }) as ClimateForm, permissions);
  // This return must stay below the hooks: React needs the same hooks in each render, and the
  // permissions can change between renders.
  if (!isGranted(permission, permissions)) return null;

  const toggle = (turnsOn: boolean) => {
    // The temperature applies only when turning on. The test against undefined lets a temperature
    // of 0 through, and spreading `false` adds nothing.
    const changes = {
      ...getChanges(turnsOn, permissions),
      ...(turnsOn && temperature !== undefined && { temperature }),
    };
    for (const [field, value] of Object.entries(changes)) {
      setValue(field as keyof ClimateForm, value, { shouldDirty: true });
    }
    // Called once, after the loop, so that the form already holds the whole group when the command
    // is prepared.
    applyChanges?.(mode);
  };

  return (
    <SwitcherWithIcon
      icon={icon}
      text={climate[textKey]}
      fontWeight={600}
      textColorVariant={isOn ? 'primary400' : 'PrimaryText'}
      hitSlop={UXTapZone}
      value={isOn}
      disabled={isApplying}
      onValueChange={toggle}
    />
  );
}

/**
 * On only while the climate is on and each permitted heating runs, so switching off a single
 * heated seat also turns this switch off.
 */
export const ZeltoTelematicsHeatingSwitcher = (props: SwitcherProps) => (
  <Switcher
    {...props}
    permission={ZeltoPermissionsEnum.OneClickHeating}
    icon={IconEnum.Heating}
    textKey="allHeatingSystems"
    mode={Mode.onePressHeating}
    getIsOn={(values, permissions) =>
      values.isClimateControlEnabled && getAreAllHeatingSystemsEnabled(values, permissions)
    }
    getChanges={getHeatingChanges}
  />
);

/**
 * Depends on the seat ventilations, not on the temperature. If none of them is permitted, the
 * position simply follows the climate.
 */
export const ZeltoTelematicsCoolingSwitcher = (props: SwitcherProps) => (
  <Switcher
    {...props}
    permission={ZeltoPermissionsEnum.OneClickCooling}
    icon={IconEnum.Cooling}
    textKey="allCoolingSystems"
    mode={Mode.onePressCooling}
    getIsOn={(values, permissions) =>
      values.isClimateControlEnabled && getAreAllCoolingSystemsEnabled(values, permissions)
    }
    getChanges={getCoolingChanges}
  />
);

/**
 * Independent of whether the climate is on, and takes no `temperature`, so a press changes a
 * single field.
 */
export const AirPurificationSwitcher = (props: ClimateControlProps) => (
  <Switcher
    {...props}
    permission={ZeltoPermissionsEnum.AirPurification}
    icon={IconEnum.AirPurification}
    textKey="airPurification"
    mode={Mode.airPurification}
    getIsOn={({ airPurification }) => airPurification}
    getChanges={(airPurification) => ({ airPurification })}
  />
);
