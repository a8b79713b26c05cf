import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { Easing, useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { HeaderCartButton } from '../../cart/HeaderCartButton';
import { expectStrayTap } from '../../components/buttons/isStrayTap';
import { HeaderLeft, HeaderRight } from '../../components/page-header/Header';
import { HeaderBackButton, HeaderCloseButton } from '../../components/page-header/HeaderBackButton';
import { HeaderIconButton } from '../../components/page-header/HeaderButton';
import { HeaderTitle } from '../../components/page-header/HeaderTitle';
import { PageHeader } from '../../components/page-header/PageHeader';
import { PageContext } from '../../components/page/PageContext';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { useCurrentContext } from '../../shopping/useCurrentContext';
import { TEXT } from '../../text/TEXT';
import { useImageHeight } from './viewer/useImageHeight';

interface HeaderProps {
  title?: string;
  /** The page lies on that of another product. */
  fromShelf?: boolean;
  /** Given while the pictures fill the page: the way back then leads to the page, not out of it. */
  onCollapse?: () => void;
}

export function ProductDetailsHeader({ title, fromShelf, onCollapse }: HeaderProps) {
  const navigation = useNavigation();
  const { isOrderContext } = useCurrentContext();
  const close = () => navigation.goBack();
  const back = () => {
    if (!onCollapse) return close();
    expectStrayTap(); // the button that closes the page comes to lie under the finger
    onCollapse();
  };
  const openCart = () => {
    close();
    NavigationService.navigate('Cart');
  };
  return (
    <PageHeader>
      {/* With the key, the guard against double taps does not take the press that closes for a second one. */}
      <HeaderLeft key={onCollapse ? 'collapse' : 'close'}>
        {fromShelf || onCollapse ? (
          <HeaderBackButton
            accessibilityLabel={
              fromShelf ? TEXT.VIEW_PRODUCT_DETAIL_PREVIOUS : TEXT.VIEW_PRODUCT_DETAIL_RETURN
            }
            onPress={back}
          />
        ) : (
          <HeaderCloseButton accessibilityLabel={TEXT.VIEW_PRODUCT_DETAIL_CLOSE} onPress={close} />
        )}
      </HeaderLeft>
      {!!title && <FadingTitle title={title} />}
      <HeaderRight style={cls('flx-row aic')}>
        {!isOrderContext && <HeaderCartButton onPress={openCart} />}
        {fromShelf && (
          // Not a `HeaderCloseButton`, which would claim the back key.
          <HeaderIconButton
            iconName="close"
            accessibilityLabel={TEXT.VIEW_PRODUCT_DETAIL_CLOSE_ALL}
            onPress={NavigationService.popToTop}
          />
        )}
      </HeaderRight>
    </PageHeader>
  );
}

const FADE = { duration: 150, easing: Easing.linear };

/** Shows once the card has reached the header. A screen reader has the name on the card. */
function FadingTitle({ title }: { title: string }) {
  const { scrollAnimatedValue } = use(PageContext);
  const imageHeight = useImageHeight();
  const opacity = useDerivedValue(() => (scrollAnimatedValue.get() >= imageHeight ? 1 : 0));
  const fade = useAnimatedStyle(() => ({ opacity: withTiming(opacity.get(), FADE) }));
  return (
    <HeaderTitle aria-hidden style={fade}>
      {title}
    </HeaderTitle>
  );
}
