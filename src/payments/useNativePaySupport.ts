import { cardService } from '../platform/stand-ins/cardService';

export const useIsApplePaySupported = () => cardService.canPayNatively();
/** Not offered on any device yet. */
export const useIsGooglePaySupported = () => false;
