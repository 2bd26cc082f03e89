/*
 * Reads a nested field of an option by following a dotted path one step at a time; a step into a
 * non-object gives undefined.
 */
import { lookUp } from '@/services/utils/lookUp';

export const getOptionField = (option: unknown, field: string): unknown =>
  typeof option === 'object' && option ? lookUp(option, field) : undefined;

/** `path` may contain nested fields: "model.name". */
export const getOptionLabel = (option: unknown, path: string): string | undefined => {
  const label = path.split('.').reduce(getOptionField, option);
  // A label of 0 or an empty string is kept; null and undefined both become undefined.
  return label == null ? undefined : String(label);
};
