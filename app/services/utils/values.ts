import { MAX_VALUE_SLIDER } from '@/services/constants/limits';

// Both check the number of arguments, because a condition may be undefined.

/**
 * Returns the value if the condition is truthy. Without a condition, the value itself must be truthy. In a
 * JSON body, undefined fields are omitted.
 */
export function getValueIfTruthy<T>(...args: [value: T, condition?: unknown]): NonNullable<T> | undefined {
  const [value, condition] = args;
  return (args.length > 1 ? condition : value) ? (value ?? undefined) : undefined;
}

/** Returns the result of the factory. If a condition is given and falsy, the factory is not called. */
export function computeValueIfTruthy<T>(
  ...args: [factory: () => T, condition?: unknown]
): NonNullable<T> | undefined {
  const [factory, condition] = args;
  return args.length === 1 || condition ? (factory() ?? undefined) : undefined;
}

/** A plain object, not an array or null. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** `time` is in milliseconds since 1970. */
export const checkIsNotExpired = (time: number): boolean => Date.now() < time;

interface ArrayToRecordOptions<Item, Value> {
  array: Iterable<Item> | null | undefined;
  /** Default: the item itself if it is a string or a number, otherwise its JSON text. */
  keySelector?: (item: Item) => string | number;
  valueSelector?: (item: Item) => Value;
  filterSelector?: (item: Item) => boolean;
}

const isKey = (key: unknown) => (typeof key === 'string' && key !== '') || Number.isFinite(key);

/** If several items have the same key, the last one wins. Empty items and items without a key are omitted. */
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

/** If an id occurs several times, keeps the last item in the position of the first. */
export const uniqueById = <Item extends { id: unknown }>(items: readonly Item[]): Item[] => [
  ...new Map(items.map((item) => [item.id, item])).values(),
];

/** Whether the average rating reaches the threshold. */
export function getPositiveGradesSlider(grades: readonly number[], threshold = MAX_VALUE_SLIDER): boolean {
  const sum = grades.reduce((total, grade) => total + grade, 0);
  return grades.length > 0 && sum / grades.length >= threshold;
}
