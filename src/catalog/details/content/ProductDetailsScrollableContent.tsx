import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { MESSAGE_BOX_VARIANTS, MessageBox } from '../../../components/feedback/MessageBox';
import { COLUMN } from '../../../components/page/PageContext';
import { cls } from '../../../components/theme/classes';
import { PDP_DATA_TYPES } from '../../../config/constants';
import { TEXT } from '../../../text/TEXT';
import { ContentList } from './ContentList';
import { DetailsCard, type DetailsCardProps } from './DetailsCard';
import { Disclaimer } from './Disclaimer';
import { ProductDetailShelves } from './ProductDetailShelves';

interface ScrollableContentProps extends DetailsCardProps {
  /** Lies over the pictures, above the card's edge. */
  overImages: ReactNode;
  expanded: boolean;
}

export function ProductDetailsScrollableContent({
  overImages,
  expanded,
  ...card
}: ScrollableContentProps) {
  const { product } = card;
  const [wereShelvesSeen, setWereShelvesSeen] = useState(false);
  return (
    <ContentList
      expanded={expanded}
      onRowSeen={(key) => {
        if (key === PDP_DATA_TYPES.PDP_SHELVES) setWereShelvesSeen(true);
      }}
      rows={{
        header: overImages,
        DETAILS_CONTENT: <DetailsCard {...card} />,
        WARNING_FOOTER: !!product.allergen_info && (
          <View style={WARNING}>
            <MessageBox type={MESSAGE_BOX_VARIANTS.ATTENTION} htmlText={product.allergen_info} />
          </View>
        ),
        CHOKING_FOOTER: !!product.choking_hazard && (
          <View style={WARNING}>
            <MessageBox
              type={MESSAGE_BOX_VARIANTS.ALERT}
              titleText={TEXT.VIEW_PRODUCT_DETAIL_CHOKING_HAZARD}
              text={product.choking_hazard}
            />
          </View>
        ),
        PDP_SHELVES: <ProductDetailShelves product={product} preventAnalytics={!wereShelvesSeen} />,
        DISCLAIMER_FOOTER: <Disclaimer />,
      }}
    />
  );
}
const WARNING = [cls('gutter-h pv2'), COLUMN];
