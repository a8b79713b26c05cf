import { View } from 'react-native';
import { Tab, type TabProps } from '../../../components/tabs/Tab';
import { Heading } from '../../../components/text/Heading';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { HtmlTemplate } from '../../../components/web/HtmlTemplate';
import { isVarietyPack } from '../../../products/productKinds';
import type { ProductRecord } from '../../../products/ProductRecord';
import { TEXT } from '../../../text/TEXT';

interface DescriptionTabProps extends Pick<TabProps, 'title'> {
  product: ProductRecord;
  /** One tab has no row of titles, and shows its own. */
  isOnlyTab: boolean;
}

export const ProductDetailsDescriptionTab = ({
  product,
  title,
  isOnlyTab,
}: DescriptionTabProps) => (
  <Tab title={title} isTabStop={!isOnlyTab} style={cls('gutter-h gutter-t')}>
    {isOnlyTab && (
      <Heading level={2} style={cls('mb2')}>
        {title}
      </Heading>
    )}
    <HtmlTemplate
      template={product.description}
      defaultFontStyle="f_b2"
      defaultBoldFontStyle="f_c2"
    />
    {product.nutrition.map(
      ({ name, warnings }, index) =>
        !!warnings && (
          <View key={index} style={cls('mb3')}>
            {isVarietyPack(product) && !!name && (
              <Text role="heading" aria-level={3} style={cls('mb1 f_c1 GREY_9')}>
                {name}
              </Text>
            )}
            <Text style={cls('f_c2 RED')}>{TEXT.VIEW_PRODUCT_DETAIL_PRODUCT_WARNING_TITLE}</Text>
            <Text style={cls('f_b2 GREY_6')}>{warnings}</Text>
          </View>
        ),
    )}
  </Tab>
);
