import type { ReactNode } from 'react';
import type { TouchableProps } from '../../components/buttons/Touchable';
import { TouchableBackgroundOverlay } from '../../components/buttons/TouchableBackgroundOverlay';
import { useOneShot } from '../../components/hooks/useOneShot';
import { Icon, type IconName } from '../../components/icons/Icon';
import { VerticalDividerLine } from '../../components/layout/VerticalDividerLine';
import { Text } from '../../components/text/Text';
import { cls } from '../../components/theme/classes';

interface ActionItemProps extends Pick<TouchableProps, 'role' | 'selected'> {
  text: string;
  onPress: () => void;
  /** Stands at the right end. */
  children: ReactNode;
}

/** A row of the menu, and the line below it. */
export const ActionItem = ({ text, onPress, children, ...props }: ActionItemProps) => (
  <>
    <TouchableBackgroundOverlay
      {...props}
      accessibilityLabel={text}
      onPress={useOneShot(onPress)}
      style={[cls('flx-row aic jcsb gutter-h'), { minHeight: 72 }]}
    >
      <Text style={cls('flx-i f_b1 GREY_9 mr3')}>{text}</Text>
      {children}
    </TouchableBackgroundOverlay>
    <VerticalDividerLine />
  </>
);

export const ActionItemWithIcon = ({
  icon,
  ...props
}: Omit<ActionItemProps, 'children'> & { icon: IconName }) => (
  <ActionItem {...props}>
    <Icon name={icon} size={24} color="TEAL" />
  </ActionItem>
);
