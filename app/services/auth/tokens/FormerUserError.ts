/** Whoever began the work has signed out since: there is nobody to tell, and nothing to take back. */
export class FormerUserError extends Error {
  override name = 'FormerUserError';

  constructor() {
    super('The user has signed out meanwhile');
  }
}
