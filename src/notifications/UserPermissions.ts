/** What became of asking for push notifications. It belongs to the device, and outlives a sign-out. */
export interface UserPermissions {
  pushNotificationsAllowed?: boolean;
  pushPermissionsAttempted?: boolean;
  /** "MM/dd/yyyy" */
  pushPermissionsAttemptedDate?: string;
  /** The system's own question was answered with no. */
  declinedHardPrompt?: boolean;
}
