/** Whether the form of a visit begins a new one or goes on with a draft. */
export enum VisitDraftStatus {
  NEW = 0,
  EDIT = 1,
}
