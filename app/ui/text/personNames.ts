type Name = string | null | undefined;

/** The signed-in user, from the access token. */
interface Claims {
  sub: string;
  ext?: { first_name?: Name; last_name?: Name; middle_name?: Name } | null;
}

/** A person, from the backend. */
interface Profile {
  firstName?: Name;
  lastName?: Name;
  patronymic?: Name;
}

const join = (names: readonly Name[], delimiter = ' ') => names.filter(Boolean).join(delimiter);

/** "Иванова Анна Петровна", without missing parts. */
export function getFullName(person: Claims | Profile | null | undefined): string {
  if (!person) return '';
  if (!('sub' in person)) return join([person.lastName, person.firstName, person.patronymic]);
  return join([person.ext?.last_name, person.ext?.first_name, person.ext?.middle_name]);
}

/** "Анна Иванова". With a line break as delimiter, the names are on two lines. */
export const getShortName = (claims: Claims | null | undefined, delimiter?: string): string =>
  join([claims?.ext?.first_name, claims?.ext?.last_name], delimiter);
