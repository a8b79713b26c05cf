import type { TouchableProps } from '../../components/buttons/Touchable';
import { BlendingIcon, type ColorBlend } from '../../components/icons/BlendingIcon';
import { HeaderButton } from '../../components/page-header/HeaderButton';

export const HomeHeaderAccountIconButton = ({
  color,
  ...button
}: { color: ColorBlend } & Omit<TouchableProps, 'children'>) => (
  <HeaderButton {...button}>
    <BlendingIcon name="account_circle" size={24} color={color} />
  </HeaderButton>
);
