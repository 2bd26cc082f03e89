/*
 * Finds, checks and creates accounts in the user list of the world. The check functions return the
 * accepted value or throw a refusal, so callers can chain them without error branches. createUser
 * stores what it is given, so a sign-up has to run the checks before it.
 */
import { randomUUID } from 'node:crypto';

import { formatPhone } from './phone';
import type { DealerClient, User } from '../data/users';
import type { World } from '../data/world';
import { refuse } from '../Refusal';
import { refuseField } from './fieldErrors';

/**
 * Needs at least two characters, and the last cannot be a dot or hyphen: "ab" passes, "a" and
 * "ab." do not.
 */
const USERNAME = /^[a-z][\w.-]*\w$/i;

export function findByPhone(world: World, phone: string): User | undefined {
  return world.users.find((user) => user.phone === phone);
}

export function findByUsername(world: World, username: string): User | undefined {
  const wanted = username.toLowerCase();
  return world.users.find((user) => user.username.toLowerCase() === wanted);
}

/** The public fields of an account, as returned by searches by phone. */
export function toIdentityUser({ id, phone, username, firstName, lastName, patronymic }: User) {
  return { id, phone: formatPhone(phone), username, firstName, lastName, patronymic };
}

export function checkPassword(code: string, password: unknown, username: string): string {
  // A value that is not a string becomes empty and fails the length check.
  const text = typeof password === 'string' ? password : '';
  if (text.length < 8 || text.length > 20) refuseField(code, 'password', 4000032);
  // Ignores case: the username "anna" rules out "Anna2024".
  if (text.toLowerCase().includes(username.toLowerCase())) refuseField(code, 'password', 4000005);
  return text;
}

export function checkFree(world: World, values: { phone?: string; username?: string }, self?: User): void {
  // Passing self lets a user keep their own phone or username without a conflict.
  const isTaken = (user?: User) => user !== undefined && user !== self;
  if (values.username !== undefined && isTaken(findByUsername(world, values.username))) {
    refuse(409, 'already_exists', 'The username is already used.', 'username');
  }
  if (values.phone !== undefined && isTaken(findByPhone(world, values.phone))) {
    refuse(409, 'already_exists', 'The phone is already used.', 'phone');
  }
}

export function checkUsername(code: string, username: unknown): string {
  if (typeof username !== 'string' || !USERNAME.test(username)) refuseField(code, 'username', 4000001);
  // refuseField returns never, so the compiler knows that this is a string.
  return username;
}

export function checkPhone(code: string, phone: string): string {
  if (phone.length !== 11) refuseField(code, 'phone', 4000001);
  return phone;
}

export function createUser(
  world: World,
  values: Pick<User, 'phone' | 'username' | 'password'> & Partial<User>,
): User {
  // The values are spread last, so they replace the defaults.
  const user: User = {
    id: randomUUID(),
    isPhoneVerified: false,
    email: '',
    firstName: '',
    lastName: '',
    patronymic: '',
    dealerClientId: null,
    ...values,
  };
  world.users.push(user);
  return user;
}

/** Finds the account of a dealer-system client, or creates it with the same password. */
export function linkDealerClient(world: World, client: DealerClient): User {
  // An account with the same phone keeps its password and names; only the link changes.
  const known = findByPhone(world, client.phone);
  if (known) {
    known.dealerClientId = client.id;
    return known;
  }
  const { phone, password, firstName, lastName, patronymic } = client;
  // Client 7 becomes "client_7". The new account starts with an unverified phone, so its first
  // sign-in leads to verification.
  const username = `client_${client.id}`;
  const names = { firstName, lastName, patronymic };
  return createUser(world, { phone, username, password, ...names, dealerClientId: client.id });
}
