import type { FaultRule } from '@sandbox/control/FaultRules';

export type Answer = { method: string; path: string; body: unknown };

/** One field of one answer that is not what it should be. */
export type Damage = Pick<FaultRule, 'method' | 'path'> & {
  damage: NonNullable<FaultRule['damage']>;
  /** The field lies in one of several rows. */
  isInRow: boolean;
};

/** Gives the same numbers from 0 to 1 for the same seed. */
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

/** Rows beyond these are like them. */
const ROWS = 3;

type Field = { at: string; value: unknown; isInRow: boolean };

function listFields(value: unknown, at = '', isInRow = false): Field[] {
  if (typeof value !== 'object' || value === null) return [];
  const isList = Array.isArray(value);
  return Object.entries(value)
    .slice(0, isList ? ROWS : undefined)
    .flatMap(([key, part]) => {
      const field = {
        at: at ? `${at}.${key}` : key,
        value: part,
        isInRow: isInRow || (isList && value.length > 1),
      };
      return [field, ...listFields(part, field.at, field.isInRow)];
    });
}

/** What may stand in place of a value; `{}` alone leaves it out. */
function listKinds({ at, value }: Field): { value?: unknown }[] {
  if (/(^|\.)\d+$/.test(at)) return [{ value: null }, { value: {} }];
  const ofAnyValue = [{}, { value: null }];
  if (typeof value === 'string') return [...ofAnyValue, { value: 17 }];
  if (typeof value === 'number') return [...ofAnyValue, { value: 'text' }];
  if (Array.isArray(value)) return [...ofAnyValue, { value: {} }, { value: [{}] }];
  return ofAnyValue;
}

/** Every damage of an answer. Fields of the same name in several rows count as one, so that no long list prevails. */
function groupFields({ body }: Answer): [shape: string, fields: Field[]][] {
  const groups = new Map<string, Field[]>();
  for (const field of listFields(body)) {
    const shape = field.at.replace(/\d+/g, '*');
    groups.set(shape, [...(groups.get(shape) ?? []), field]);
  }
  return [...groups];
}

/** Each has a place of its own in the draw: a machine that hears an answer more, or less, draws the same damages. */
export function drawDamage(answers: readonly Answer[], seed: string): Damage | undefined {
  const lots = answers.flatMap((answer) =>
    groupFields(answer).map(([shape, fields]) => {
      const random = seedRandom(`${seed} ${answer.method} ${answer.path} ${shape}`);
      return { answer, fields, random, place: random() };
    }),
  );
  const [drawn] = lots.sort((a, b) => a.place - b.place);
  const field = drawn && pick(drawn.fields, drawn.random);
  if (!field) return undefined;
  const { method, path } = drawn.answer;
  const kind = pick(listKinds(field), drawn.random);
  return { method, path, damage: { at: field.at, ...kind }, isInRow: field.isInRow };
}

export function describeDamage({ method, path, damage: { at, ...kind } }: Damage): string {
  const change = 'value' in kind ? `is ${JSON.stringify(kind.value)}` : 'is missing';
  return `${method} ${path}: ${at} ${change}`;
}
