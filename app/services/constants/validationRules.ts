/*
 * Defines validation rules for form fields, either as ready objects or as functions that take a
 * length. Most rules combine `required` with a `validate` built by `check`, which turns the value
 * into text, tests it and returns true or a localized message. Optional rules leave out `required`
 * and accept empty text themselves.
 */
import { localizedStrings } from '@/services/locale/localizedStrings';

interface LengthLimit {
  value: number;
  message: string;
}

/** Rules for a form field. `required` is checked before `validate`. */
export interface FormRule {
  /** Error message for an empty field: no value, an empty string or list, or an unchecked box. */
  required?: string;
  /** Returns true or an error message. */
  validate?: (value: unknown) => true | string;
  /**
   * Applied by the form library itself, without the conversion to text that `check` does.
   */
  minLength?: LengthLimit;
  maxLength?: LengthLimit;
}

const { formatString } = localizedStrings;
const messages = localizedStrings.system.validation;
const required = localizedStrings.about.thisFieldRequired;

/**
 * Null and undefined become empty text, while numbers keep their digits: 123 counts as three
 * characters.
 */
const toText = (value: unknown): string => (value == null ? '' : String(value));

/**
 * The message is requested only when the test fails.
 */
const check =
  (isValid: (text: string) => boolean, getMessage: () => string): FormRule['validate'] =>
  (value) =>
    isValid(toText(value)) || getMessage();

const emailPattern = /^[\w.-]+@([\w-]+\.)+[\w-]{2,4}$/;
const linkPattern = /^(https?|arvel):\/\/./i;
const vinPattern = /^[A-Za-z\d]+$/;
/** A777AA77 or A777AA777, with Latin or Cyrillic letters. */
export const licensePlatePattern = /^[A-Za-zА-Яа-я]\d{3}[A-Za-zА-Яа-я]{2}\d{2,3}$/;

const invalidMail = () => messages.invalidMailFormat;
const invalidPlate = () => localizedStrings.carService.invalidLicensePlate;

export const requiredValidationRule: FormRule = { required };

export const emailValidationRule: FormRule = {
  required,
  validate: check((text) => emailPattern.test(text), invalidMail),
};

/**
 * An untouched field may hold undefined, which reaches the test as empty text and passes.
 */
export const emailOptionalValidationRule: FormRule = {
  validate: check((text) => !text || emailPattern.test(text), invalidMail),
};

/** Counts only the digits, so any format is accepted. */
export const phoneValidationRule = (digits: number): FormRule => ({
  required,
  validate: check(
    (text) => text.replace(/\D/g, '').length === digits,
    () => messages.invalidPhoneFormat,
  ),
});

export const linkValidationRule: FormRule = {
  required,
  validate: check(
    (text) => linkPattern.test(text),
    () => messages.invalidLinkFormat,
  ),
};

export const VIN_LENGTH = 17;

/** Checks only the characters. If the VIN must be complete, add `lengthValidationRule(VIN_LENGTH)`. */
export const vinValidationRule: FormRule = {
  required,
  validate: check(
    (text) => vinPattern.test(text),
    () => messages.invalidVinFormat,
  ),
};

/**
 * Both limits are inclusive: 8 and 20 characters pass, 7 and 21 fail. The messages are formatted
 * once, when the module loads.
 */
export const passwordValidationRule: FormRule = {
  required,
  minLength: { value: 8, message: formatString(messages.invalidMinLengthFormat, 8) },
  maxLength: { value: 20, message: formatString(messages.invalidMaxLengthFormat, 20) },
};

export const minLengthValidationRule = (length: number): FormRule => ({
  required,
  validate: check(
    (text) => text.length >= length,
    () => formatString(messages.invalidMinLengthFormat, length),
  ),
});

export const lengthValidationRule = (length: number): FormRule => ({
  required,
  validate: check(
    (text) => text.length === length,
    () => formatString(messages.invalidLengthFormat, length),
  ),
});

/**
 * The limit itself is allowed: with 3, 'abc' passes and 'abcd' fails.
 */
export const maxLengthValidationRule = (length: number): FormRule => ({
  required,
  validate: check(
    (text) => text.length <= length,
    () => formatString(messages.invalidMaxLengthFormat, length),
  ),
});

export const licensePlateValidationRule: FormRule = {
  required,
  validate: check((text) => licensePlatePattern.test(text), invalidPlate),
};

/**
 * The pattern alone would refuse empty text, hence the separate test for it.
 */
export const optionalPlateValidationRule: FormRule = {
  validate: check((text) => !text || licensePlatePattern.test(text), invalidPlate),
};

export const requestReasonValidation: FormRule = {
  required: localizedStrings.carService.pleaseFillInRequestReason,
};

/**
 * Needs no length check, because the form library treats an empty list as a missing value.
 */
export const minArrayLengthValidation: FormRule = { required };
