/** What can be wrong with a delivered item. */
export interface FeedbackReason {
  id: string;
  /** What the customer chooses, and what the server is sent. */
  listItemText: string;
  toastText: string;
}
