import { ICONS } from '../../components/icons/ICONS';
import { HeaderLeft, HeaderRight, SubHeader } from '../../components/page-header/Header';
import { HeaderCloseButton } from '../../components/page-header/HeaderBackButton';
import { HeaderIconButton } from '../../components/page-header/HeaderButton';
import { HeaderTitle } from '../../components/page-header/HeaderTitle';
import { PageHeader } from '../../components/page-header/PageHeader';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';
import { TEXT } from '../../text/TEXT';

interface ScannerHeaderProps {
  goBack: () => void;
  /** White on the camera's picture. Only there are the torch and the instructions shown. */
  isOverCamera?: boolean;
  instructions?: string;
  isTorchOn?: boolean;
  /** A camera without a torch leaves it out. */
  onSwitchTorch?: () => void;
}

export const ScannerHeader = ({
  goBack,
  isOverCamera = false,
  instructions,
  isTorchOn = false,
  onSwitchTorch,
}: ScannerHeaderProps) => (
  <PageHeader style={isOverCamera && OVER_CAMERA}>
    <HeaderLeft>
      <HeaderCloseButton iconColor={isOverCamera ? 'WHITE' : 'BLACK'} onPress={goBack} />
    </HeaderLeft>
    <HeaderTitle style={isOverCamera && cls('WHITE')}>{TEXT.VIEW_BARCODE_VIEW_TITLE}</HeaderTitle>
    {isOverCamera && onSwitchTorch && (
      <HeaderRight>
        <HeaderIconButton
          accessibilityLabel={TEXT.VIEW_BARCODE_TORCH_ARIA}
          selected={isTorchOn}
          iconName={isTorchOn ? ICONS.BOLT_SOLID_CROSSED : ICONS.BOLT_SOLID}
          size={isTorchOn ? 26 : 24}
          iconColor="WHITE"
          onPress={onSwitchTorch}
        />
      </HeaderRight>
    )}
    {isOverCamera && !!instructions && (
      <SubHeader>
        <Text style={cls('tc f_b2 WHITE')}>{instructions}</Text>
      </SubHeader>
    )}
  </PageHeader>
);

const OVER_CAMERA = [cls('absolute top-0 left-0 right-0 bg-TRANSPARENT'), { zIndex: 1000 }];
