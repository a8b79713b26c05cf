import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable, type TouchableProps } from '../buttons/Touchable';
import { useOneShot } from '../hooks/useOneShot';
import { Icon, type IconName } from '../icons/Icon';
import { Text } from '../text/Text';
import { cls, type Style } from '../theme/classes';
import type { Color } from '../theme/colors';
import { HtmlTemplate } from '../web/HtmlTemplate';

export const MESSAGE_BOX_VARIANTS = {
  ALERT: 'alert',
  ATTENTION: 'attention',
  INFORMATIONAL: 'informational',
} as const;

const INFORMATIONAL: Look = { box: cls('bg-BLUE_LIGHT'), icon: 'info_circle', color: 'BLUE_DARK' };
const LOOKS: Partial<Record<string, Look>> = {
  [MESSAGE_BOX_VARIANTS.ALERT]: {
    box: cls('bg-RED_LIGHT'),
    icon: 'warning',
    color: 'ORANGE_DARK',
  },
  [MESSAGE_BOX_VARIANTS.ATTENTION]: {
    box: cls('bg-YELLOW_LIGHT'),
    icon: 'info_circle',
    color: 'ORANGE_DARK',
  },
};
interface Look {
  box: Style;
  icon: IconName;
  color: Color;
}

interface MessageBoxProps extends Pick<
  TouchableProps,
  'accessibilityLabel' | 'disabled' | 'onPress' | 'style' | 'testID'
> {
  /** One of `MESSAGE_BOX_VARIANTS`; any other is informational. */
  type?: string;
  hideIcon?: boolean;
  iconName?: IconName;
  titleText?: string;
  text?: string;
  htmlText?: string;
  /** Below the texts. */
  children?: ReactNode;
}

/** A notice, which is a button when it has `onPress`. */
export function MessageBox({
  type = MESSAGE_BOX_VARIANTS.INFORMATIONAL,
  hideIcon = false,
  iconName,
  titleText,
  text,
  htmlText,
  onPress,
  disabled,
  children,
  style,
  ...props
}: MessageBoxProps) {
  const look = LOOKS[type] ?? INFORMATIONAL;
  const box = { ...props, style: [cls('flx-row gutter aic br2'), look.box, style] };
  const press = useOneShot(onPress);
  const content = (
    <>
      {!hideIcon && (
        <Icon name={iconName ?? look.icon} size={24} color={look.color} style={cls('mr3')} />
      )}
      <View style={cls('flx-i jcc')}>
        {!!titleText && (
          <Text style={cls(isTablet ? 'f_c1 GREY_9' : 'f_c2 GREY_9')}>{titleText}</Text>
        )}
        {!!text && <Text style={cls(isTablet ? 'f_b1 GREY_9' : 'f_b2 GREY_9')}>{text}</Text>}
        {!!htmlText && (
          <HtmlTemplate template={htmlText} defaultFontStyle={isTablet ? 'f_b1' : 'f_b2'} />
        )}
        {children}
      </View>
    </>
  );
  return onPress ? (
    <Touchable {...box} disabled={disabled} onPress={press}>
      {content}
    </Touchable>
  ) : (
    <View {...box} accessible={!children && !htmlText}>
      {content}
    </View>
  );
}
