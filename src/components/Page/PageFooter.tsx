import { type ComponentProps, use } from 'react';
import { View } from 'react-native';
import { Footer, type FooterProps } from '../ActionSheet/Footer';
import { PrimaryButton } from '../PrimaryButton';
import { cls } from '../theme/classes';
import { PageContext } from './PageContext';

export const PageFooter = ({ style, ...props }: FooterProps) => (
  <Footer {...props} style={[use(PageContext).columnStyle, style]} />
);

/** The one thing to do on a page. */
export const PageFooterCTA = (props: ComponentProps<typeof PrimaryButton>) => (
  <View style={cls('layer_1')}>
    <PageFooter>
      <PrimaryButton {...props} />
    </PageFooter>
  </View>
);
