import { TELEMATICS_SENT_MAP_HISTORY } from '@/features/zelto/telematicsKeys';
import type { LogSink } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { SEEDED_ACCESS_CODE } from '@sandbox/data/telematics/zelto';
import { users } from '@sandbox/data/users';

import type { Journey } from './phone';

/** What the page tells: a text that others could read, or one that they must not find. */
type Note = { place: string; text: string } | { secret: string; id: string; text: string };

const NOTE_MARK = 'secrets:';

/** The keypad has no field to watch, so journeys keep to this one. */
const PIN = '2468';

const SHAPES = { 'a token': /\beyJ[\w-]{8,}\./, 'a position': /(?<![\w.:])\d{2,3}\.\d{4,}/ };

/** Places that the user has picked on a map, to find them again: they tell where nobody is. */
const PICKED_PLACES = [TELEMATICS_SENT_MAP_HISTORY, GeneralStorageKeysEnum.SHOP_DELIVERY_TARGET];

/** Runs in the page. Every write counts, not what is left at the end: a sign-out would wipe the evidence. */
function tellNotes(mark: string): void {
  if (window !== top) return;
  const tell = (note: Note) => console.debug(mark + JSON.stringify(note));

  const appLogSink: LogSink = ({ message, error, details }) =>
    void tell({ place: 'the log', text: JSON.stringify([message, error?.stack, details]) });
  Object.assign(globalThis, { appLogSink });

  const { setItem } = Storage.prototype;
  Storage.prototype.setItem = function (key, text) {
    setItem.call(this, key, text);
    if (/^(general|persist):/.test(key)) tell({ place: key, text: `${key} ${text}` });
    else if (/token|pin-code|verifier|task_id/.test(key))
      tell({ secret: key, id: text, text: JSON.parse(text) });
  };

  const fieldIds = new WeakMap<HTMLInputElement, number>();
  const onInput = ({ target: field }: Event) => {
    if (!(field instanceof HTMLInputElement)) return;
    if (field.type !== 'password' && !/PASSWORD|^CODE_INPUT/.test(field.dataset.testid ?? '')) return;
    if (!fieldIds.has(field)) fieldIds.set(field, Math.random());
    // Each keystroke replaces the last; a text that begins otherwise is another attempt.
    const id = `${fieldIds.get(field)} ${field.value.slice(0, 4)}`;
    if (field.value.length >= 4) tell({ secret: 'a typed password or code', id, text: field.value });
  };
  addEventListener('input', onInput, true);
}

/** A few digits count only where they stand alone: not inside an id or a longer number, nor as a line of a stack. */
const holds = (text: string, secret: string) =>
  /^\d+$/.test(secret)
    ? new RegExp(`(?<![\\w.-]|\\.js:|\\d:)${secret}(?![\\w-])`).test(text)
    : text.includes(secret) || text.includes(encodeURIComponent(secret));

/**
 * Watches the log, the console, the crash reports and the two plain stores for passwords, the PIN, codes, task
 * ids, tokens and positions. Gives the function that lists the finds so far.
 */
export async function watchSecrets({ page, control }: Journey): Promise<() => Promise<string[]>> {
  const readable: { place: string; text: string }[] = [];
  const learnt = new Map<string, [name: string, secret: string]>();

  await page.addInitScript(tellNotes, NOTE_MARK);
  page.on('console', (message) => {
    const text = message.text();
    const note: Note = text.startsWith(NOTE_MARK)
      ? JSON.parse(text.slice(NOTE_MARK.length))
      : { place: 'the console', text };
    if ('place' in note) readable.push(note);
    else if (note.text) learnt.set(note.id, [note.secret, note.text]);
  });

  return async () => {
    const crashes = await control<{ report: object }[]>('reports/crash');
    const secrets: [name: string, secret: string][] = [
      ['the PIN', PIN],
      ['the access code', SEEDED_ACCESS_CODE],
      ...users.map(({ password }): [string, string] => ['a password', password]),
      ...learnt.values(),
    ];
    const reports = crashes.map(({ report }) => ({ place: 'a crash report', text: JSON.stringify(report) }));

    const finds = [...readable, ...reports].flatMap(({ place, text }) => {
      const isPicked = PICKED_PLACES.some((key) => place === `general:${key}`);
      return [
        ...secrets.filter(([, secret]) => holds(text, secret)),
        ...Object.entries(SHAPES).filter(
          ([name, shape]) => shape.test(text) && !(isPicked && name === 'a position'),
        ),
      ].map(([name]) => `${name} in ${place}: ${text.slice(0, 300)}`);
    });
    return [...new Set(finds)];
  };
}
