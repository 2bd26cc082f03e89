import { hashKey } from '@tanstack/react-query';

/** The fields whose values differ from the stored ones. */
export function pickChanged<Values extends object>(values: Values, stored: Values): Partial<Values> {
  const isChanged = (name: string) =>
    hashKey([values[name as keyof Values]]) !== hashKey([stored[name as keyof Values]]);
  return Object.fromEntries(Object.entries(values).filter(([name]) => isChanged(name))) as Partial<Values>;
}

/** False for a request body that would change nothing: axios leaves undefined fields out. */
export const hasChanges = (body: object): boolean => Object.values(body).some((value) => value !== undefined);
