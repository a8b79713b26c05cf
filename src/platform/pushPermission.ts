/** Stands in for the phone's own answer to "may this app send notifications?" */
export const pushPermission = { isGranted: true };
