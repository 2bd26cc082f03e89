/** The two ways to show a member's posts; also the pages of their pager, and stored. */
export enum ViewsEnum {
  Cards,
  Rows,
}
