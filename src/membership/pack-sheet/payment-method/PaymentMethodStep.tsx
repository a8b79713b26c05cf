import { TEXT } from '../../../text/TEXT';
import { StepHeader } from '../StepHeader';
import type { PackFlow } from '../usePackFlow';
import { PackSelectPaymentMethodContent } from './PackSelectPaymentMethodContent';

export const PaymentMethodStep = ({ flow }: { flow: PackFlow }) => (
  <>
    <PackSelectPaymentMethodHeader goBack={() => flow.goTo('CONFIRMATION')} />
    <PackSelectPaymentMethodContent
      paymentMethods={flow.paymentMethods}
      selectedPaymentMethod={flow.paymentMethod}
      onPaymentMethodSelected={(method) => {
        flow.choosePaymentMethod(method);
        flow.goTo('CONFIRMATION');
      }}
      onAddNewPaymentMethod={flow.addCard}
    />
  </>
);

const PackSelectPaymentMethodHeader = ({ goBack }: { goBack: () => void }) => (
  <StepHeader
    title={TEXT.VIEW_PPO_ACTION_SHEET_PACK_PAYMENT_METHODS_HEADER_TITLE}
    goBack={goBack}
  />
);
