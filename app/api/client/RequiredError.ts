/** Thrown before sending if a required parameter is missing. */
export class RequiredError extends Error {
  override readonly name = 'RequiredError';

  constructor(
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
 * Path traversal: URLs drop an empty segment, "." and "..", so such an id would call another operation. A
 * malformed response may also contain an id that is not a string.
 */
export function assertPathValue(operationName: string, parameterName: string, value: unknown): void {
  assertParamExists(operationName, parameterName, value);
  if (['', '.', '..', '[object Object]', 'NaN'].includes(String(value))) {
    throw new RequiredError(parameterName, `${operationName}: "${parameterName}" cannot be used in a path.`);
  }
}
