import { View, type ViewProps } from 'react-native';
import { Heading } from '../text/Heading';
import { cls } from '../theme/classes';

interface SectionHeaderProps extends ViewProps {
  text?: string | false;
}

/** A title with a short line under it; nothing without a text. */
export const SectionHeader = ({ text, ...props }: SectionHeaderProps) =>
  text ? (
    <View {...props}>
      <Heading level={2} style={cls('f_t2')}>
        {text}
      </Heading>
      <View style={[cls('mt1 br5 bg-TEAL'), { width: 22, height: 3 }]} />
    </View>
  ) : null;
