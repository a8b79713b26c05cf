import { useRef, useState } from 'react';
import { PixelRatio, View } from 'react-native';
import { getIsAddressInCalifornia } from '../../../addresses/getIsAddressInCalifornia';
import { useCurrentAddress } from '../../../addresses/useCurrentAddress';
import { setFocus } from '../../../components/accessibility/setFocus';
import { TextButton } from '../../../components/buttons/TextButton';
import { COLUMN } from '../../../components/page/PageContext';
import { whileShown } from '../../../components/screen/whileShown';
import { Text } from '../../../components/text/Text';
import { cls } from '../../../components/theme/classes';
import { WebLink } from '../../../components/web/WebLink';
import { LINKS } from '../../../config/links';
import { TEXT } from '../../../text/TEXT';

const LINES = 5;

/** In a wide window the text needs fewer, and there is no more to ask for. */
function fillsAllLines(height: number) {
  const lineHeight = cls('f_b3').lineHeight! * Math.min(1, PixelRatio.getFontScale());
  return Math.round(height / lineHeight) >= LINES;
}

/** The small print: five lines of it, until the customer asks for all. */
export function Disclaimer() {
  const isCalifornia = getIsAddressInCalifornia(useCurrentAddress());
  const [isWhole, setIsWhole] = useState(false);
  const [mayBeCut, setMayBeCut] = useState(true);
  const text = useRef<View>(null);
  const showWhole = () => setIsWhole(true);
  return (
    <View style={[cls('gutter'), COLUMN]}>
      {/* The keyboard reaches the link also while it is cut off. */}
      <View ref={text} onFocus={showWhole}>
        <Text
          numberOfLines={isWhole ? undefined : LINES}
          onLayout={whileShown(({ height }) => setMayBeCut(fillsAllLines(height)))}
          onPress={isWhole ? undefined : showWhole}
          suppressHighlighting
          style={cls('f_b3 GREY_6')}
        >
          {isCalifornia && <Proposition65 />}
          {TEXT.VIEW_PRODUCT_DETAIL_DISCLAIMER}
        </Text>
      </View>
      {!isWhole && mayBeCut && (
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
  <Text>
    {TEXT.VIEW_PRODUCT_DETAIL_PROP_65_TITLE}
    <Text style={cls('f_c3')}>{TEXT.VIEW_PRODUCT_DETAIL_PROP_65_WARNING}</Text>
    {TEXT.VIEW_PRODUCT_DETAIL_PROP_65_CONTENT}
    <WebLink address={LINKS.PRODUCT_DETAIL_PROP_65_LINK} style={cls('underline')}>
      {TEXT.VIEW_PRODUCT_DETAIL_PROP_65_LINK_DISPLAY}
    </WebLink>
    {'\n\n'}
  </Text>
);
