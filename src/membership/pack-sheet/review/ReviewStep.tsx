import { TEXT } from '../../../text/TEXT';
import { MissingPacks } from '../MissingPacks';
import { StepHeader } from '../StepHeader';
import type { PackFlow } from '../usePackFlow';
import { PackPurchaseConfirmationContent } from './PackPurchaseConfirmationContent';
import { PackPurchaseConfirmationFooter } from './PackPurchaseConfirmationFooter';

/** What will be bought, for how much and with which card. */
export function ReviewStep({ flow, canGoBack }: { flow: PackFlow; canGoBack: boolean }) {
  const { selectedPack, paymentMethod } = flow;
  return (
    <>
      <PackPurchaseConfirmationHeader
        goBack={canGoBack ? () => flow.goTo('SELECTION') : undefined}
      />
      {selectedPack ? (
        <PackPurchaseConfirmationContent selectedPack={selectedPack} />
      ) : (
        <MissingPacks />
      )}
      <PackPurchaseConfirmationFooter
        paymentMethod={paymentMethod}
        hasPack={Boolean(selectedPack)}
        isInProgress={flow.isPurchasing}
        onSelectPaymentMethod={paymentMethod ? () => flow.goTo('PAYMENT_METHOD') : flow.addCard}
        onConfirmPurchase={flow.confirm}
      />
    </>
  );
}

const PackPurchaseConfirmationHeader = ({ goBack }: { goBack?: () => void }) => (
  <StepHeader title={TEXT.VIEW_PPO_ACTION_SHEET_PACK_PURCHASE_HEADER_TITLE} goBack={goBack} />
);
