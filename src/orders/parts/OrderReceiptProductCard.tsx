import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTrackProduct } from '../../analytics/useTrackProduct';
import { PRODUCT_EVENTS } from '../../analytics/vocabulary';
import { ProductPicture } from '../../catalog/ProductPicture';
import { TextButton } from '../../components/buttons/TextButton';
import { Touchable } from '../../components/buttons/Touchable';
import { useOneShot } from '../../components/hooks/useOneShot';
import { FittedImage } from '../../components/pictures/FittedImage';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { RING_INSIDE } from '../../components/theme/RING_INSIDE';
import shoppingBag from '../../images/shopping-bag.png';
import { hasCustomLabel, isCustom } from '../../products/productKinds';
import { format } from '../../text/format';
import { TEXT } from '../../text/TEXT';
import { getReceiptLineLabel } from '../receipt-line/getReceiptLineLabel';
import { ReceiptAddProduct } from '../receipt-line/ReceiptAddProduct';
import { ReceiptProductDetails } from '../receipt-line/ReceiptProductDetails';
import { ReceiptProductPriceInfo } from '../receipt-line/ReceiptProductPriceInfo';
import { useAddAgain } from '../receipt-line/useAddAgain';
import type { ReceiptProduct } from './ReceiptProduct';
import { RECEIPT } from './receiptTestIds';

interface OrderReceiptProductCardProps<Product> {
  product: Product;
  /** The line was delivered, or was not found: only then is that said of it. */
  isSettled: boolean;
  /** Issues may be reported. */
  feedbackMode?: boolean;
  onProductFeedback?: (product: Product) => void;
  /** The product replaced another one. */
  substituted?: boolean;
  /** The shopper did not find it. */
  outOfStock?: boolean;
  /** The order's store is the current one. */
  canAddToCart?: boolean;
  hideAddToCart?: boolean;
  /** A press on the row. */
  handleOpenPDP?: () => void;
  testID?: string;
  /** Under the row. */
  children?: ReactNode;
}

/** A line of a receipt. Its events take the product, source and destination that are declared around it. */
export function OrderReceiptProductCard<Product extends ReceiptProduct>({
  product,
  isSettled,
  feedbackMode,
  onProductFeedback = NOOP,
  substituted,
  outOfStock = false,
  canAddToCart,
  hideAddToCart = false,
  handleOpenPDP = NOOP,
  testID = format(RECEIPT.DETAILS_PRODUCT_CARD, product.id ?? ''),
  children,
}: OrderReceiptProductCardProps<Product>) {
  const track = useTrackProduct();
  const { add, isAtLimit } = useAddAgain(product);
  const isRequest = isCustom(product);
  const isReported = !!product.customerOrderLineFeedback;
  const report = () => onProductFeedback(product);
  const press = useOneShot(() => {
    track(PRODUCT_EVENTS.CLICKED);
    handleOpenPDP();
  });

  const canAdd = canAddToCart && !hideAddToCart && !isAtLimit && !product.outOfStock;
  const actions = [
    { name: 'activate', label: TEXT.PRODUCT_CARD_A11Y_OPTIONS_OPEN_PDP, run: handleOpenPDP },
    ...(feedbackMode && !isReported ? [named(TEXT.RECEIPT_LEAVE_FEEDBACK, report)] : []),
    ...(canAdd && (product.type || isRequest) ? [named(TEXT.ADD_TO_CART, add)] : []),
  ];

  return (
    <View>
      <View style={cls('flx-row aifs gutter')}>
        <Touchable
          testID={testID}
          aria-label={getReceiptLineLabel(product, { isSettled, outOfStock })}
          accessibilityActions={actions.map(({ name, label }) => ({ name, label }))}
          onAccessibilityAction={({ nativeEvent }) =>
            actions.find(({ name }) => name === nativeEvent.actionName)?.run()
          }
          onPress={press}
          style={[cls('absolute-fill br2'), RING_INSIDE]}
        />
        {isRequest ? (
          <View aria-hidden pointerEvents="none" style={PICTURE}>
            <FittedImage source={shoppingBag} />
          </View>
        ) : (
          <ProductPicture url={product.image.url} style={PICTURE} />
        )}
        <ReceiptProductDetails
          description={isRequest ? product.description : describe(product)}
          product={product}
          isCustomProduct={isRequest}
          substituted={substituted}
        >
          <ReceiptAddProduct
            handleOnPress={add}
            disableAdd={isAtLimit}
            feedbackMode={feedbackMode}
            feedback={<Issue isReported={isReported} onReport={report} />}
            canAddToCart={canAddToCart}
            outOfStock={product.outOfStock}
            hideAddToCart={hideAddToCart}
          />
        </ReceiptProductDetails>
        {!outOfStock && <ReceiptProductPriceInfo product={product} />}
      </View>
      {children}
    </View>
  );
}

const PICTURE = { width: 56, height: 56, marginRight: 12 };
const named = (name: string, run: () => void) => ({ name, label: name, run });
/** The price below is that of a piece, where pounds are sold by the piece: "per lb" would belie it. */
const describe = (product: ReceiptProduct) =>
  product.size && !hasCustomLabel(product) ? `${product.name}, ${product.size}` : product.name;

function Issue({ isReported, onReport }: { isReported: boolean; onReport: () => void }) {
  if (isReported)
    return <Text style={cls('mr3 f_bt2 GREY_6')}>{TEXT.RECEIPT_FEEDBACK_RECEIVED_ITEM}</Text>;
  return (
    <TextButton
      testID={RECEIPT.REPORT_PRODUCT_ISSUE}
      text={TEXT.RECEIPT_LEAVE_FEEDBACK}
      onPress={onReport}
      style={cls('mr3')}
    />
  );
}
