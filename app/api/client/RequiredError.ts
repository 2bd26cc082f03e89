/** A call without one of its required parameters; nothing was sent. */
export class RequiredError extends Error {
  override readonly name = 'RequiredError';

  constructor(
    /** The parameter's name. */
    readonly field: string,
    message?: string,
  ) {
    super(message);
  }
}

export function assertParamExists(operationName: string, parameterName: string, value: unknown): void {
  if (value === null || value === undefined) {
    throw new RequiredError(
      parameterName,
      `${operationName}: the required parameter "${parameterName}" is missing.`,
    );
  }
}

/**
 * Addresses lose an empty segment, "." and "..", so such an id would reach another operation. An odd answer may
 * bring one that is no text.
 */
export function assertPathValue(operationName: string, parameterName: string, value: unknown): void {
  assertParamExists(operationName, parameterName, value);
  if (['', '.', '..', '[object Object]', 'NaN'].includes(String(value))) {
    throw new RequiredError(parameterName, `${operationName}: "${parameterName}" cannot stand in a path.`);
  }
}
