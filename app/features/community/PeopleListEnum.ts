/** Route parameter `type` of "CommunityPeopleList". */
export enum PeopleListEnum {
  Followers,
  Following,
}
