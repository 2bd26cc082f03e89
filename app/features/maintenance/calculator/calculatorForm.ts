/*
 * Defines the values that the steps of the maintenance calculator share, their defaults and the
 * ways to read them. The values live in a react-hook-form context, so a step that writes a field
 * makes it available to the later ones. Unset ids are null in the form; `getMaintenanceParams` and
 * `getSelection` turn them into plain numbers for queries and the order. `findChosenModel` goes
 * the other way, from a stored id back to the loaded record.
 */
import { useFormContext } from 'react-hook-form';

import type { LSCalculatorCarFamily } from '@/api/garage/calculatorRecords';
import type { TokenTraits } from '@/services/auth/tokens/tokenClaims';
import { BrandNames } from '@/services/constants/brands';
import type { NumberInputValue } from '@/ui/kit/forms/NumberInput';
import { BrandConfigEnum } from '@/ui/theme/themeConfig';

import type { AuxiliaryWorks } from './auxiliaryWorks';
import type { CalculatorTOParams, CalculatorTOSelection } from './queries';
import { getInitialScheduleDate } from './schedule';

export interface CalculatorTOFormValues {
  /** The typed text: a VIN or its last characters. */
  vinSearch: string;
  vin: string;
  brand: BrandConfigEnum | null;
  /** Model family, version and car: ids of the dealer system. */
  modelId: number | null;
  versionId: number | null;
  carId: number | null;
  licensePlate: string;
  usageYears: NumberInputValue | null;
  /** In km. */
  mileage: NumberInputValue | null;
  /** `ServiceBookColumnId`. */
  toTypeId: number | null;
  serviceBookId: number | null;
  dealerPointId: number | null;
  auxiliaryWorks: AuxiliaryWorks;
  price: number;
  lastName: string;
  firstName: string;
  patronymic: string;
  phone: string;
  email: string;
  agree: boolean;
  /** Milliseconds since 1970. */
  date: number;
  isTimeSet: boolean;
}

/**
 * A field that is absent here stays as it is in the form, while a field that is null is cleared.
 */
export type FormChanges = Partial<CalculatorTOFormValues>;

/**
 * The two ids are reset together, so that no service book id remains from a type that is no longer
 * chosen.
 */
export const NO_TYPE = { toTypeId: null, serviceBookId: null } satisfies FormChanges;

/**
 * A function and not a constant, because the initial date is worked out at the time of the call.
 * Claims that the token lacks become empty strings, which keeps the text fields controlled.
 */
export const getCalculatorDefaultValues = (user: TokenTraits = {}): CalculatorTOFormValues => ({
  vinSearch: '',
  vin: '',
  brand: BrandConfigEnum.Arvel,
  modelId: null,
  versionId: null,
  carId: null,
  licensePlate: '',
  usageYears: null,
  mileage: null,
  ...NO_TYPE,
  dealerPointId: null,
  auxiliaryWorks: {},
  price: 0,
  lastName: user.last_name ?? '',
  firstName: user.first_name ?? '',
  patronymic: user.middle_name ?? '',
  phone: user.phone ?? '',
  email: user.email ?? '',
  agree: false,
  date: getInitialScheduleDate().getTime(),
  isTimeSet: false,
});

/** The form of all steps, with a function that sets several fields at once. */
export function useCalculatorForm() {
  // Reads the nearest form provider, so the hook works only in components below it.
  const form = useFormContext<CalculatorTOFormValues>();
  // The fields are set one after another, in the order of the object's keys.
  const change = (changes: FormChanges) =>
    Object.entries(changes).forEach(([name, value]) => form.setValue(name as keyof FormChanges, value));
  return { ...form, change };
}

/**
 * For example, a form with `modelId` 12 and `versionId` null gives 12 and 0. Code that gets these
 * params can't tell an unset id from a real 0.
 */
export const getMaintenanceParams = (values: CalculatorTOFormValues): CalculatorTOParams => ({
  modelId: values.modelId ?? 0,
  versionId: values.versionId ?? 0,
  serviceBookId: values.serviceBookId ?? 0,
  toTypeId: values.toTypeId ?? 0,
  brand: values.brand ?? BrandConfigEnum.Arvel,
});

export const getSelection = (values: CalculatorTOFormValues): CalculatorTOSelection => ({
  ...getMaintenanceParams(values),
  dealerPointId: values.dealerPointId ?? 0,
});

/**
 * Both the family id and the brand have to match, so a model left over from another brand is not
 * found. The result is also undefined while the list is not loaded.
 */
export const findChosenModel = (
  models: readonly LSCalculatorCarFamily[] | undefined,
  { modelId, brand }: Pick<CalculatorTOFormValues, 'modelId' | 'brand'>,
) => models?.find(({ FamilyId, BrandId }) => FamilyId === modelId && BrandNames[BrandId] === brand);
