import type { FaultRule } from '@sandbox/control/FaultRules';

export type BackendResponse = { method: string; path: string; body: unknown };

/** One malformed field in one response. */
export type Damage = Pick<FaultRule, 'method' | 'path'> & {
  damage: NonNullable<FaultRule['damage']>;
  /** The field belongs to one of several rows of a list. */
  isInRow: boolean;
};

/** Returns a generator of numbers from 0 to 1. The same seed gives the same numbers. */
export function seedRandom(seed: string): () => number {
  let state = [...seed].reduce(
    (hash, letter) => Math.imul(hash ^ letter.charCodeAt(0), 0x01000193),
    0x811c9dc5,
  );
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

export const pick = <Item>(items: readonly Item[], random: () => number): Item | undefined =>
  items[Math.floor(random() * items.length)];

/** Further rows have the same fields. */
const MAX_ROWS = 3;

type Field = { at: string; value: unknown; isInRow: boolean };

function listFields(value: unknown, at = '', isInRow = false): Field[] {
  if (typeof value !== 'object' || value === null) return [];
  const isList = Array.isArray(value);
  return Object.entries(value)
    .slice(0, isList ? MAX_ROWS : undefined)
    .flatMap(([key, part]) => {
      const field = {
        at: at ? `${at}.${key}` : key,
        value: part,
        isInRow: isInRow || (isList && value.length > 1),
      };
      return [field, ...listFields(part, field.at, field.isInRow)];
    });
}

/** Possible replacements of a value. `{}` removes the field. */
function listKinds({ at, value }: Field): { value?: unknown }[] {
  if (/(^|\.)\d+$/.test(at)) return [{ value: null }, { value: {} }];
  const ofAnyValue = [{}, { value: null }];
  if (typeof value === 'string') return [...ofAnyValue, { value: 17 }];
  if (typeof value === 'number') return [...ofAnyValue, { value: 'text' }];
  if (Array.isArray(value)) return [...ofAnyValue, { value: {} }, { value: [{}] }];
  return ofAnyValue;
}

/** Groups the fields of all rows by name, so that long lists are not chosen more often than other data. */
function groupFields({ body }: BackendResponse): [shape: string, fields: Field[]][] {
  const groups = new Map<string, Field[]>();
  for (const field of listFields(body)) {
    const shape = field.at.replace(/\d+/g, '*');
    groups.set(shape, [...(groups.get(shape) ?? []), field]);
  }
  return [...groups];
}

/** Each field has a rank that depends only on the seed, so an additional response rarely changes the choice. */
export function pickDamage(responses: readonly BackendResponse[], seed: string): Damage | undefined {
  const candidates = responses.flatMap((response) =>
    groupFields(response).map(([shape, fields]) => {
      const random = seedRandom(`${seed} ${response.method} ${response.path} ${shape}`);
      return { response, fields, random, rank: random() };
    }),
  );
  const [chosen] = candidates.sort((a, b) => a.rank - b.rank);
  const field = chosen && pick(chosen.fields, chosen.random);
  if (!field) return undefined;
  const { method, path } = chosen.response;
  const kind = pick(listKinds(field), chosen.random);
  return { method, path, damage: { at: field.at, ...kind }, isInRow: field.isInRow };
}

export function describeDamage({ method, path, damage: { at, ...kind } }: Damage): string {
  const change = 'value' in kind ? `is ${JSON.stringify(kind.value)}` : 'is missing';
  return `${method} ${path}: ${at} ${change}`;
}
