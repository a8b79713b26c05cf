import { currencyFormat } from './currencyFormat';

/** "$5", but "$7.50": an offer is never rounded. */
export const formatOffer = (dollars: number) =>
  currencyFormat(dollars, Math.round(dollars * 100) % 100 === 0);
