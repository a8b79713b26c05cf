/*
 * Renders the top block of a coupon page: a back button and the cart button in one row, then the
 * title, then whatever the caller passes as children. It holds no state of its own and leaves
 * going back to `onBack`. The picture is laid behind the content and takes no room in the layout.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderRightCartButton } from '../../cart/HeaderCartButton';
import { Header, HeaderLeft } from '../../components/page-header/Header';
import { HeaderBackButton } from '../../components/page-header/HeaderBackButton';
import { WIDE_COLUMN } from '../../components/page/PageContext';
import { Heading } from '../../components/text/Heading';
import { cls } from '../../components/theme/classes';
import { DealsPicture } from '../../deals/DealsPicture';

interface GalleryHeaderProps {
  title: string;
  onBack: () => void;
  /** Below the title. */
  children: ReactNode;
}

/** Stays in place above the coupons, on the picture of the deals. */
export function GalleryHeader({ title, onBack, children }: GalleryHeaderProps) {
  // The insets become padding of the outer view, not of the column, so the picture still reaches
  // the screen's edges while the buttons and the title keep clear of them.
  const { top, left, right } = useSafeAreaInsets();
  return (
    <View style={[cls('pb2'), { paddingTop: top, paddingLeft: left, paddingRight: right }]}>
      <DealsPicture raisedBy={30} narrowest={980} style={cls('absolute-fill')} />
      <View style={WIDE_COLUMN}>
        <Header>
          <HeaderLeft>
            <HeaderBackButton onPress={onBack} />
          </HeaderLeft>
          <HeaderRightCartButton />
        </Header>
        <Heading level={1} style={cls('f_ft1 gutter-h mb1')}>
          {title}
        </Heading>
        {children}
      </View>
    </View>
  );
}
