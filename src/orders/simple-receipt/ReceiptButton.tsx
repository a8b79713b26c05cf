import { HeaderRight } from '../../components/page-header/Header';
import { HeaderTextButton } from '../../components/page-header/HeaderButton';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';

/** The right slot of the header of whatever asks about an order: what was it, again? */
export const ReceiptButton = ({ orderId }: { orderId: number }) => (
  <HeaderRight>
    <HeaderTextButton
      type="primary"
      onPress={() => NavigationService.push('OrderSimpleReceipt', { orderId })}
    >
      {TEXT.MOBILE_RECEIPT}
    </HeaderTextButton>
  </HeaderRight>
);
