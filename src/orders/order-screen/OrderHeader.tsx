import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { useWindowDimensions } from 'react-native';
import { ICONS } from '../../components/icons/ICONS';
import { CollapsableSubHeader } from '../../components/page-header/CollapsableSubHeader';
import {
  Header,
  HeaderContext,
  HeaderLeft,
  HeaderRight,
} from '../../components/page-header/Header';
import { HeaderBackButton } from '../../components/page-header/HeaderBackButton';
import { HeaderIconButton, HeaderTextButton } from '../../components/page-header/HeaderButton';
import { PageHeader } from '../../components/page-header/PageHeader';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { RECEIPT } from '../parts/receiptTestIds';
import { openOrderHelp } from './openOrderHelp';

interface OrderHeaderProps {
  title: string;
  fromRating?: boolean;
  onRefresh: () => void;
}

export function OrderHeader({ title, fromRating, onRefresh }: OrderHeaderProps) {
  const navigation = useNavigation();
  return (
    <PageHeader testID={RECEIPT.RECEIPT_PAGE_HEADER}>
      <HeaderLeft>
        <HeaderBackButton
          accessibilityLabel="back"
          testID={RECEIPT.BACK_BUTTON}
          onPress={fromRating ? NavigationService.popToTop : () => navigation.goBack()}
        />
      </HeaderLeft>
      <Title title={title} />
      <HeaderRight style={cls('flx-row aic')}>
        <HeaderTextButton onPress={() => openOrderHelp('help')} style={cls('pl1 pr2')}>
          {TEXT.HELP_BUTTON_TEXT}
        </HeaderTextButton>
        <HeaderIconButton
          iconName={ICONS.REDO}
          accessibilityLabel="refresh"
          onPress={onRefresh}
          style={cls('pl2')}
        />
      </HeaderRight>
    </PageHeader>
  );
}

/** What "Shopping in progress" needs, with some air. */
const LONGEST_TITLE = 216;
const BACK_ARROW = 44;

/** Beside two buttons the middle of a phone's row is too narrow: there the title takes all that lies between the slots. */
function Title({ title }: { title: string }) {
  const { width } = useWindowDimensions();
  const { maxHeaderTitleWidth } = use(HeaderContext);
  if (maxHeaderTitleWidth >= LONGEST_TITLE) return <CollapsableSubHeader title={title} />;
  const rightSlot = (width - maxHeaderTitleWidth) / 2;
  const isTight = width - BACK_ARROW - rightSlot < LONGEST_TITLE;
  return (
    <Header style={{ marginLeft: BACK_ARROW, marginRight: rightSlot }}>
      <CollapsableSubHeader title={title} smallTitleStyle={isTight && { fontSize: 16 }} />
    </Header>
  );
}
