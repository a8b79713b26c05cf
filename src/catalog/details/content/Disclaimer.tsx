import { useRef, useState } from 'react';
import { View } from 'react-native';
import { getIsAddressInCalifornia } from '../../../addresses/getIsAddressInCalifornia';
import { useCurrentAddress } from '../../../addresses/useCurrentAddress';
import { setFocus } from '../../../components/accessibility/setFocus';
import { TextButton } from '../../../components/buttons/TextButton';
import { COLUMN } from '../../../components/page/PageContext';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { WebLink } from '../../../components/web/WebLink';
import { LINKS } from '../../../config/links';
import { TEXT } from '../../../text/TEXT';

/** The small print: five lines of it, until the customer asks for all. */
export function Disclaimer() {
  const isCalifornia = getIsAddressInCalifornia(useCurrentAddress());
  const [isWhole, setIsWhole] = useState(false);
  const text = useRef<View>(null);
  const showWhole = () => setIsWhole(true);
  return (
    <View style={[cls('gutter'), COLUMN]}>
      {/* The keyboard reaches the link also while it is cut off. */}
      <View ref={text} onFocus={showWhole}>
        <Text
          numberOfLines={isWhole ? undefined : 5}
          onPress={isWhole ? undefined : showWhole}
          suppressHighlighting
          style={cls('f_b3 GREY_6')}
        >
          {isCalifornia && <Proposition65 />}
          {TEXT.VIEW_PRODUCT_DETAIL_DISCLAIMER}
        </Text>
      </View>
      {!isWhole && (
        <TextButton
          text={TEXT.VIEW_PRODUCT_DETAIL_DISCLAIMER_MORE_DETAILS}
          type="primary"
          onPress={() => {
            showWhole();
            setFocus(text);
          }}
          style={cls('asfs mt2')}
        />
      )}
    </View>
  );
}

const Proposition65 = () => (
  <>
    {TEXT.VIEW_PRODUCT_DETAIL_PROP_65_TITLE}
    <Text style={cls('f_c3')}>{TEXT.VIEW_PRODUCT_DETAIL_PROP_65_WARNING}</Text>
    {TEXT.VIEW_PRODUCT_DETAIL_PROP_65_CONTENT}
    <WebLink address={LINKS.PRODUCT_DETAIL_PROP_65_LINK} style={cls('underline')}>
      {TEXT.VIEW_PRODUCT_DETAIL_PROP_65_LINK_DISPLAY}
    </WebLink>
    {'\n\n'}
  </>
);
