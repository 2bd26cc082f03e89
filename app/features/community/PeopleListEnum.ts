/** The two lists of members around a profile; the route's `type`. */
export enum PeopleListEnum {
  Followers,
  Following,
}
