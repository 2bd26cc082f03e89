import { MAX_VALUE_SLIDER } from '@/services/constants/limits';

// Both tell "no condition" from a condition that happens to be undefined by the number of arguments.

/**
 * The value, if the condition holds; without a condition, if the value itself is truthy. A field that
 * gets nothing is left out of a JSON body.
 */
export function getValueIfTruthy<T>(...args: [value: T, condition?: unknown]): NonNullable<T> | undefined {
  const [value, condition] = args;
  return (args.length > 1 ? condition : value) ? (value ?? undefined) : undefined;
}

/** What the factory makes, unless a condition is given and fails; then the factory is not called. */
export function computeValueIfTruthy<T>(
  ...args: [factory: () => T, condition?: unknown]
): NonNullable<T> | undefined {
  const [factory, condition] = args;
  return args.length === 1 || condition ? (factory() ?? undefined) : undefined;
}

/** What JSON writes in braces: no list, no null. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** `time` in milliseconds since 1970. */
export const checkIsNotExpired = (time: number): boolean => Date.now() < time;

interface ArrayToRecordOptions<Item, Value> {
  array: Iterable<Item> | null | undefined;
  /** By default the item itself when it is a text or a number, else its JSON text. */
  keySelector?: (item: Item) => string | number;
  /** By default the item itself. */
  valueSelector?: (item: Item) => Value;
  filterSelector?: (item: Item) => boolean;
}

const isKey = (key: unknown) => (typeof key === 'string' && key !== '') || Number.isFinite(key);

/**
 * A later item takes the place of an earlier one with the same key. An empty item and one without its key,
 * which would be filed as "undefined", are left out.
 */
export function convertArrayToRecord<Item, Value = Item>({
  array,
  keySelector = (item) =>
    typeof item === 'string' || typeof item === 'number' ? item : JSON.stringify(item),
  valueSelector = (item) => item as unknown as Value,
  filterSelector = () => true,
}: ArrayToRecordOptions<Item, Value>): Record<string, Value> {
  const items = [...(array ?? [])].filter((item) => item != null && filterSelector(item));
  const entries = items.map((item) => [keySelector(item), item] as const).filter(([key]) => isKey(key));
  return Object.fromEntries(entries.map(([key, item]) => [key, valueSelector(item)]));
}

/** Each id once, in the place where it first stands. */
export const uniqueById = <Item extends { id: unknown }>(items: readonly Item[]): Item[] => [
  ...new Map(items.map((item) => [item.id, item])).values(),
];

/** True when the average grade reaches the threshold. */
export function getPositiveGradesSlider(grades: readonly number[], threshold = MAX_VALUE_SLIDER): boolean {
  const sum = grades.reduce((total, grade) => total + grade, 0);
  return grades.length > 0 && sum / grades.length >= threshold;
}
