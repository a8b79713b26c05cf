import { OrderTipCustomOption } from './custom-tip/OrderTipCustomOption';

export const orderScreens = {
  OrderTipCustomOption: () => OrderTipCustomOption,
};
