import { refuse } from '../Refusal';

export function findOrRefuse<Item extends { id: string }>(items: readonly Item[], id: unknown): Item {
  return items.find((item) => item.id === id) ?? refuse(404, 'not_found', 'Nothing has this id.');
}

/** The JSON record of a request; an operation that needs one refuses anything else. */
export function readRecord<Dto>(body: unknown): Partial<Dto> {
  if (body === null || typeof body !== 'object' || Array.isArray(body)) {
    refuse(400, 'bad_request', 'A JSON record is expected.');
  }
  return body as Partial<Dto>;
}
