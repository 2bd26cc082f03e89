import { refuse } from '../Refusal';

export function findOrRefuse<Item extends { id: string }>(items: readonly Item[], id: unknown): Item {
  return items.find((item) => item.id === id) ?? refuse(404, 'not_found', 'No record has this id.');
}

/** Returns the JSON object of a request, or rejects the request with 400. */
export function readRecord<Dto>(body: unknown): Partial<Dto> {
  if (body === null || typeof body !== 'object' || Array.isArray(body)) {
    refuse(400, 'bad_request', 'The body must be a JSON object.');
  }
  return body as Partial<Dto>;
}
