/**
 * The place of the bar that offers the membership on Home. It has no look yet, and joins `toastKinds` with one:
 * until then its toasts are dropped, where they would be an empty bar.
 */
export const PpoUpgradeToast = () => null;
