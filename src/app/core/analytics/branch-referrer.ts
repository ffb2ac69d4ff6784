/** The attribution link that brought the user; device storage keeps it until sign-out. */
export interface BranchReferrer {
  readonly marketing_title: string;
  readonly branch_link: string;
  readonly acquisition_channel: string;
  readonly campaign: string;
}
