import { useNavigation } from '@react-navigation/native';
import { ICONS } from '../../components/icons/ICONS';
import { CollapsableSubHeader } from '../../components/page-header/CollapsableSubHeader';
import { HeaderLeft, HeaderRight } from '../../components/page-header/Header';
import { HeaderBackButton } from '../../components/page-header/HeaderBackButton';
import { HeaderIconButton, HeaderTextButton } from '../../components/page-header/HeaderButton';
import { PageHeader } from '../../components/page-header/PageHeader';
import { cls } from '../../components/theme/classes';
import { NavigationService } from '../../navigation/NavigationService';
import { TEXT } from '../../text/TEXT';
import { RECEIPT } from '../receiptTestIds';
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
      <CollapsableSubHeader title={title} />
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
