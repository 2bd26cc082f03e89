import { TELEMATICS_SENT_MAP_HISTORY } from '@/features/zelto/telematicsKeys';
import type { LogSink } from '@/services/logger/aLogger';
import { GeneralStorageKeysEnum } from '@/services/storage/generalStorageKeys';
import { SEEDED_ACCESS_CODE } from '@sandbox/data/telematics/zelto';
import { users } from '@sandbox/data/users';

import type { Journey } from './phone';

/** Sent by the page: a text that others could read, or a secret that must not be in such texts. */
type Note = { place: string; text: string } | { secret: string; id: string; text: string };

const NOTE_MARK = 'secrets:';

/** All journeys must use this PIN: the keypad has no text field from which it could be read. */
const PIN = '2468';

const SHAPES = { 'a token': /\beyJ[\w-]{8,}\./, 'a position': /(?<![\w.:])\d{2,3}\.\d{4,}/ };

/** Positions are allowed here: the user has picked these places on a map. They do not show where the user is. */
const PICKED_PLACES = [TELEMATICS_SENT_MAP_HISTORY, GeneralStorageKeysEnum.SHOP_DELIVERY_TARGET];

/** Runs in the page. Checks every write instead of the final content, which a sign-out would clear. */
function sendNotes(mark: string): void {
  if (window !== top) return;
  const send = (note: Note) => console.debug(mark + JSON.stringify(note));

  const appLogSink: LogSink = ({ message, error, details }) =>
    void send({ place: 'the log', text: JSON.stringify([message, error?.stack, details]) });
  Object.assign(globalThis, { appLogSink });

  const { setItem } = Storage.prototype;
  Storage.prototype.setItem = function (key, text) {
    setItem.call(this, key, text);
    if (/^(general|persist):/.test(key)) send({ place: key, text: `${key} ${text}` });
    else if (/token|pin-code|verifier|task_id/.test(key))
      send({ secret: key, id: text, text: JSON.parse(text) });
  };

  const fieldIds = new WeakMap<HTMLInputElement, number>();
  const onInput = ({ target: field }: Event) => {
    if (!(field instanceof HTMLInputElement)) return;
    if (field.type !== 'password' && !/PASSWORD|^CODE_INPUT/.test(field.dataset.testid ?? '')) return;
    if (!fieldIds.has(field)) fieldIds.set(field, Math.random());
    // Each keystroke replaces the previous text. A different beginning means another password or code.
    const id = `${fieldIds.get(field)} ${field.value.slice(0, 4)}`;
    if (field.value.length >= 4) send({ secret: 'a typed password or code', id, text: field.value });
  };
  addEventListener('input', onInput, true);
}

/** A numeric secret must match a whole number: not a part of an id, nor a line number in a stack trace. */
const holds = (text: string, secret: string) =>
  /^\d+$/.test(secret)
    ? new RegExp(`(?<![\\w.-]|\\.js:|\\d:)${secret}(?![\\w-])`).test(text)
    : text.includes(secret) || text.includes(encodeURIComponent(secret));

/**
 * Searches the log, the console, crash reports and the two unencrypted stores for passwords, the PIN, codes, task
 * ids, tokens and positions. The returned function lists the leaks so far.
 */
export async function watchSecrets({ page, control }: Journey): Promise<() => Promise<string[]>> {
  const readable: { place: string; text: string }[] = [];
  const knownSecrets = new Map<string, [name: string, secret: string]>();

  await page.addInitScript(sendNotes, NOTE_MARK);
  page.on('console', (message) => {
    const text = message.text();
    const note: Note = text.startsWith(NOTE_MARK)
      ? JSON.parse(text.slice(NOTE_MARK.length))
      : { place: 'the console', text };
    if ('place' in note) readable.push(note);
    else if (note.text) knownSecrets.set(note.id, [note.secret, note.text]);
  });

  return async () => {
    const crashes = await control<{ report: object }[]>('reports/crash');
    const secrets: [name: string, secret: string][] = [
      ['the PIN', PIN],
      ['the access code', SEEDED_ACCESS_CODE],
      ...users.map(({ password }): [string, string] => ['a password', password]),
      ...knownSecrets.values(),
    ];
    const reports = crashes.map(({ report }) => ({ place: 'a crash report', text: JSON.stringify(report) }));

    const leaks = [...readable, ...reports].flatMap(({ place, text }) => {
      const isPicked = PICKED_PLACES.some((key) => place === `general:${key}`);
      return [
        ...secrets.filter(([, secret]) => holds(text, secret)),
        ...Object.entries(SHAPES).filter(
          ([name, shape]) => shape.test(text) && !(isPicked && name === 'a position'),
        ),
      ].map(([name]) => `${name} in ${place}: ${text.slice(0, 300)}`);
    });
    return [...new Set(leaks)];
  };
}
