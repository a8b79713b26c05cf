import { useUsableMethods } from '../../payments/useUsableMethods';

/** What passes are paid with until the customer chooses. */
export const useDefaultPpoPaymentMethod = () => useUsableMethods().at(0);
