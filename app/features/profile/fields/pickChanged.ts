import { hashKey } from '@tanstack/react-query';

export function pickChanged<Values extends object>(values: Values, stored: Values): Partial<Values> {
  const isChanged = (name: string) =>
    hashKey([values[name as keyof Values]]) !== hashKey([stored[name as keyof Values]]);
  return Object.fromEntries(Object.entries(values).filter(([name]) => isChanged(name))) as Partial<Values>;
}

/** False if all fields are undefined, as axios omits those from the body. */
export const hasChanges = (body: object): boolean => Object.values(body).some((value) => value !== undefined);
